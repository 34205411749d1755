import type { Label } from '../../engine/ui';
import { Constants } from '../constants';

/** Tags below the letters: the two commonest qualities have light colours, which cream would swallow. */
const [dark, cream] = ['#2a1740', '#fff3dc'];

/** Writes something in the colour of a quality. */
export function writeInQuality(label: Label, text: string, quality: number): void {
  label.text = text;
  label.color = Constants.SwitchQualityColor(quality) ?? '';
  label.tag = quality > 2 ? cream : dark;
}
