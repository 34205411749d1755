import type { Edges } from './coordinates';
import { UINode } from './node';
import { PictureView } from './picture-view';
import { layoutText, type Run, type TextBlock } from './text/layout';
import { plainStyle, type TextStyle, textState } from './text/measure';
import type { Drawing } from './text/shared-drawing';
import { type Align, shares, type TextPicture, tagEdge, useTextPicture } from './text/text-picture';

const down = { top: 0, middle: 0.5, bottom: 1 };
const smallest = 0.3;

/** Text that never leaves its box: it wraps if it may, and shrinks when that isn't enough. */
export abstract class TextNode extends UINode {
  protected readonly view: PictureView;
  protected style: TextStyle = { ...plainStyle };
  private block: TextBlock | undefined;
  private stale = true;
  private fonts = textState();
  private gap = 0;
  private alignment: Align = 'left';
  private vertical: keyof typeof down = 'top';
  private wraps = false;

  constructor(view = new PictureView()) {
    super(view);
    this.view = view;
  }

  /** The text in its styles, each `size` times as large. */
  protected abstract runs(size: number): Run[];

  protected change(): void {
    this.block = undefined;
    this.stale = true;
    if (this.ownWidth === undefined || this.ownHeight === undefined) this.resized();
  }

  protected setStyle<Key extends keyof TextStyle>(key: Key, value: TextStyle[Key]): void {
    if (this.style[key] === value) return;
    this.style = { ...this.style, [key]: value };
    this.change();
  }

  get font(): string {
    return this.style.font;
  }

  set font(font: string) {
    this.setStyle('font', font);
  }

  get size(): number {
    return this.style.size;
  }

  set size(size: number) {
    this.setStyle('size', size);
  }

  get color(): string {
    return this.style.color;
  }

  set color(color: string) {
    this.setStyle('color', color);
  }

  get bold(): boolean {
    return this.style.bold;
  }

  set bold(bold: boolean) {
    this.setStyle('bold', bold);
  }

  get italic(): boolean {
    return this.style.italic;
  }

  set italic(italic: boolean) {
    this.setStyle('italic', italic);
  }

  get stroke(): number {
    return this.style.stroke;
  }

  set stroke(width: number) {
    this.setStyle('stroke', width);
  }

  get strokeColor(): string {
    return this.style.strokeColor;
  }

  set strokeColor(color: string) {
    this.setStyle('strokeColor', color);
  }

  get tag(): string {
    return this.style.tag;
  }

  set tag(color: string) {
    this.setStyle('tag', color);
  }

  get leading(): number {
    return this.gap;
  }

  set leading(gap: number) {
    this.gap = gap;
    this.change();
  }

  get align(): Align {
    return this.alignment;
  }

  set align(align: Align) {
    this.alignment = align;
    this.change();
  }

  get valign(): keyof typeof down {
    return this.vertical;
  }

  set valign(valign: keyof typeof down) {
    this.vertical = valign;
    this.stale = true;
  }

  get wrap(): boolean {
    return this.wraps;
  }

  set wrap(wrap: boolean) {
    this.wraps = wrap;
    this.change();
  }

  /** Width of the text itself, however wide its box is. */
  get textWidth(): number {
    return this.laidOut().width;
  }

  get textHeight(): number {
    return this.laidOut().height;
  }

  protected override naturalWidth(): number {
    return this.textWidth;
  }

  protected override naturalHeight(): number {
    return this.textHeight;
  }

  protected override resized(): void {
    this.block = undefined;
    this.stale = true;
    super.resized();
  }

  protected laidOut(): TextBlock {
    this.block ??= this.fit();
    return this.block;
  }

  private fit(): TextBlock {
    const width = (this.ownWidth ?? Infinity) - this.style.stroke - tagEdge(this.style) * 2;
    const height = this.ownHeight ?? Infinity;
    const wrapWidth = this.wraps ? width : Infinity;
    let size = 1;
    let block = layoutText(this.runs(size), wrapWidth, this.gap);
    while (size > smallest && (block.width > width || (this.wraps && block.height > height))) {
      // a single line's width follows its size; wrapped lines fall anew at each size
      size = this.wraps ? size * 0.94 : size * Math.min(0.99, width / block.width);
      block = layoutText(this.runs(size), wrapWidth, this.gap * size);
    }
    return block;
  }

  protected override draw(gray: boolean, window?: Edges): void {
    this.view.gray = gray;
    if (this.fonts !== textState()) {
      this.fonts = textState();
      this.change();
    }
    if (this.stale) this.write();
    this.stale = false;
    this.view.cutTo(window);
  }

  protected write(): void {
    const block = this.laidOut();
    const picture = block.width > 0 ? useTextPicture(block, this.alignment) : undefined;
    this.show(picture, picture ? this.shape(block, picture) : []);
  }

  /** Draws rectangles of a picture from now on. */
  protected show(drawing: Drawing | undefined, rectangles: readonly number[]): void {
    if (drawing) this.view.texture = drawing.texture;
    else this.view.clear();
    this.view.rectangles = rectangles;
  }

  private shape(block: TextBlock, { width, height, margin }: TextPicture): readonly number[] {
    const { x, y } = this.startOf(block.width, block.height);
    return [x - margin, y - margin, x - margin + width, y - margin + height, 0, 0, 1, 1];
  }

  /** Where a text of this size begins in the box. */
  protected startOf(width: number, height: number): { x: number; y: number } {
    return {
      x: (this.width - width) * shares[this.alignment],
      y: (this.height - height) * down[this.vertical],
    };
  }

  protected override dispose(): void {
    super.dispose();
    this.view.clear();
  }
}
