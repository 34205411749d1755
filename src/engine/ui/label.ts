import type { Run } from './text/layout';
import { scaled } from './text/measure';
import { type NumberFont, numberFont, numberShape, numberWidth } from './text/number-font';
import { canBeCounted, countedShape, useNumberSheet } from './text/number-sheet';
import { TextNode } from './text-node';

/** Text in one style. */
export class Label extends TextNode {
  private content = '';
  private hasChanged = false;
  private readonly signs: number[] = [];

  get text(): string {
    return this.content;
  }

  set text(text: string) {
    const content = String(text ?? '');
    if (content === this.content) return;
    this.content = content;
    this.change();
  }

  /** 0xrrggbb, multiplied into the text's own colours. */
  set tint(rgb: number) {
    this.view.color = rgb;
  }

  protected runs(size: number): Run[] {
    return [{ text: this.content, style: scaled(this.style, size) }];
  }

  override get textWidth(): number {
    const font = numberFont(this.font);
    return font ? numberWidth(this.content, font, this.size) : super.textWidth;
  }

  override get textHeight(): number {
    const font = numberFont(this.font);
    return font ? (font.lineHeight * this.size) / font.size : super.textHeight;
  }

  protected override write(): void {
    const font = numberFont(this.font);
    if (font) this.writeWith(font);
    else if (this.hasChanged && canBeCounted(this.content)) this.count();
    else super.write();
    this.hasChanged = true;
  }

  private writeWith(font: NumberFont): void {
    const { x, y } = this.startOf(this.textWidth, this.textHeight);
    this.show(font, numberShape(this.content, font, this.size, x, y, this.signs));
  }

  /** A number that has changed will change again: it is put together from signs instead of drawn anew. */
  private count(): void {
    const block = this.laidOut();
    const style = block.lines[0]!.pieces[0]!.style;
    const { x, y } = this.startOf(block.width, block.height);
    const sheet = useNumberSheet(style);
    this.show(sheet, countedShape(this.content, sheet, style, x, y));
  }
}
