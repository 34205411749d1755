import type { Output } from '../../job';
import { demand } from './write';

/** Labels that no code writes name their key in the screens' descriptions; each must have a text. */
export default function checkLabels(_input: unknown, out: Output): void {
  const screens = out.read('ui.json').toString();
  demand([...screens.matchAll(/"textKey":\s*"([^"]+)"/g)].map(([, key]) => key!));
}
