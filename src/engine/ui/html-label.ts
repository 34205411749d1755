import type { Run } from './text/layout';
import { readMarkup } from './text/markup';
import { scaled } from './text/measure';
import { TextNode } from './text-node';

/** Text with parts in other colours and sizes: `<span style='color:#ff0;font-size:30px'>`, `<font color size>`, b, i, br. */
export class HtmlLabel extends TextNode {
  private markup = '';

  constructor() {
    super();
    this.wrap = true;
  }

  get text(): string {
    return this.markup;
  }

  set text(markup: string) {
    const text = String(markup ?? '');
    if (text === this.markup) return;
    this.markup = text;
    this.change();
  }

  /** Width of the laid-out text, however wide its box is. */
  get contentWidth(): number {
    return this.textWidth;
  }

  protected runs(size: number): Run[] {
    return readMarkup(this.markup, this.style).map(({ text, style }) => ({
      text,
      style: scaled(style, size),
    }));
  }
}
