import type { Label, List } from '../../engine/ui';

/** Shows each text in a row of a list whose rows have a label named "text". */
export function listTexts(list: List, texts: readonly string[], look: Partial<Label> = {}): void {
  list.renderHandler = (row, index) => {
    Object.assign(row.childByName('text')!, look, { text: texts[index] });
  };
  list.array = texts;
}
