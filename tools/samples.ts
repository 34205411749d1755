import type { List, UINode, ViewMap } from '../src/engine/ui';

/** The text of a language key, its gaps filled with the values. */
export type Text = (key: string, ...values: unknown[]) => string;
export type Fill<View> = (view: View, text: Text) => void;

/** Lively contents for screens, so that they can be looked at without playing up to them. */
export const samples = (all: { [Path in keyof ViewMap]?: Fill<ViewMap[Path]> }) => all;
export type Samples = ReturnType<typeof samples>;

/** Fills a line of a list that holds one text. */
export const write = (line: UINode, text: string, style: object = {}) =>
  Object.assign(line.childByName('text')!, { text, ...style });

const attributes = [
  [3, '1860'],
  [1, '9420'],
  [9, '18%'],
  [10, '64.5%'],
  [14, '6.5%'],
  [15, '12%'],
] as const;

/** What a hero or a thing gives, line by line. */
export const attributeLines = (text: Text) =>
  attributes.map(([id, value]) => `${text(`Attri_${id}`)}: ${value}`);

export function listAttributes<Cell extends UINode>(list: List<Cell>, text: Text, count: number, style = {}) {
  const lines = attributeLines(text).slice(0, count);
  list.renderHandler = (line, i) => write(line, lines[i]!, style);
  list.array = lines;
}
