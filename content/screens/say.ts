/** Labels that no code writes name their text by its key; it stands in the language table, and nowhere else. */
import type { NodeDesc } from '../../src/engine/ui/description';
import texts from '../tables/texts';
import { findUntold } from '../tables/texts/write';
import { nodesOf } from './nodes';

/** A copy in which they say it in simplified Chinese, which shows where the table can't be asked. */
export function say<Desc extends NodeDesc>(desc: Desc): Desc {
  const copy = structuredClone(desc);
  for (const node of nodesOf(copy)) if (node.textKey) node.text = texts.get(node.textKey)?.[0];
  return copy;
}

export function findTextFaults(screens: Readonly<Record<string, NodeDesc>>): string[] {
  const keyed = Object.entries(screens).flatMap(([path, screen]) =>
    [...nodesOf(screen)].flatMap(({ textKey, text }) => (textKey ? [{ path, textKey, text }] : [])),
  );
  return [
    ...keyed
      .filter(({ text }) => text)
      .map(({ path, textKey, text }) => `${path}: "${text}" must only stand in the texts, as ${textKey}`),
    ...findUntold(Object.fromEntries(keyed.map(({ textKey, path }) => [textKey, path]))),
  ];
}
