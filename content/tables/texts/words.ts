import { Fault, lineIn } from '../../faults';

/** A text in simplified Chinese, traditional Chinese and English. */
export type Words = readonly [simplified: string, traditional: string, english: string];

/** The list that is read now begins or ends there. */
const here = () => lineIn(new Error());

const withSigns = (cell: string) => cell.replaceAll('<br>', '\n').replaceAll('&nbsp;', '\u00a0');

const read = (cells: readonly string[], line: string): Words => {
  if (cells.length !== 3 || cells.some((cell) => !cell))
    throw new Fault(`${here()}: "${line}": three languages are needed, with " | " between them`);
  const [cn, tw, en] = cells.map(withSigns) as [string, string, string];
  return [cn, tw === '=' ? cn : tw, en === '=' ? cn : en];
};

const linesOf = (source: string): string[] =>
  source
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line && !line.startsWith('#'));

/**
 * "simplified | traditional | English", one a line. "=" repeats the first, "<br>" breaks the line, "&nbsp;" is a space that
 * keeps it together, "#" is a remark.
 */
export const list = (source: string): Words[] => linesOf(source).map((line) => read(line.split(' | '), line));

export type Texts = ReadonlyMap<string, Words>;

/** The same with a key before each: "key | simplified | traditional | English". */
export function texts(source: string): Texts {
  const found = new Map<string, Words>();
  for (const line of linesOf(source)) {
    const [key = '', ...cells] = line.split(' | ');
    if (found.has(key)) throw new Fault(`${here()}: "${key}" stands twice`);
    found.set(key, read(cells, line));
  }
  return found;
}

/** Makes one text of several, language by language. */
export const join = (parts: readonly Words[], make: (...cells: string[]) => string): Words => {
  const at = (language: 0 | 1 | 2) => make(...parts.map((words) => words[language]));
  return [at(0), at(1), at(2)];
};
export const same = (text: string): Words => [text, text, text];
