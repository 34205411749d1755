import type { UINode } from './node';

let textOf: (key: string) => string = () => '';

/** `source` answers the text of a language key, or nothing. To be called before the first view is made. */
export function installTexts(source: (key: string) => string): void {
  textOf = source;
}

/** Fills in a text of a screen that nobody sets. */
export function fillText(node: UINode & { text: string }, key: string): void {
  node.text = textOf(key) || node.text;
}
