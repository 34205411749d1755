import type { UINode } from './node';

/** Texts of a screen that nobody sets follow the player's language by themselves. */
let textOf: (key: string) => string = () => '';
const keys = new WeakMap<UINode, string>();

/** `source` answers the text of a language key, or nothing. */
export function installTexts(source: (key: string) => string): void {
  textOf = source;
}

export function bindText(node: UINode & { text: string }, key: string): void {
  keys.set(node, key);
  node.text = textOf(key) || node.text;
}

/** To be called with the stage after the language has changed. */
export function refreshTexts(root: UINode): void {
  const key = keys.get(root);
  if (key) bindText(root as UINode & { text: string }, key);
  for (const child of root.children) refreshTexts(child);
}
