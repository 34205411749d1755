import type { NodeDesc } from '../../../src/engine/ui/description';
import type { Output } from '../../job';
import { nodesOf } from '../../screens/nodes';
import { demand } from './write';

/** Labels that no code writes name their key in the screens' descriptions; each must have a text. */
export default function checkLabels(_input: unknown, out: Output): void {
  const scenes = JSON.parse(out.read('ui.json').toString()) as Record<string, NodeDesc>;
  const keys = Object.entries(scenes).flatMap(([path, scene]) =>
    [...nodesOf(scene)].flatMap(({ textKey }) => (textKey ? [[textKey, path]] : [])),
  );
  demand(Object.fromEntries(keys));
}
