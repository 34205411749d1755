import { UINode } from './node';
import { ScrollBox } from './scroll-box';

type CellRenderer<Cell extends UINode = UINode> = (cell: Cell, index: number) => void;

/** Shows an array, one cell for each entry. Only cells in view exist; they are used again as the list scrolls. */
export class List<Cell extends UINode = UINode> extends ScrollBox {
  /** Makes one cell; set when the list is built. */
  createCell: () => Cell = () => new UINode() as Cell;
  private data: readonly unknown[] = [];
  private handler: CellRenderer<Cell> | null = null;
  private shown = new Map<number, Cell>();
  private readonly idle: Cell[] = [];
  private stale = true;
  private perLine = 0;
  private gapX = 0;
  private gapY = 0;
  /** Whether a list that is too long to be seen at once opens with whole cells, a little further apart. */
  opensWhole = false;

  get array(): readonly unknown[] {
    return this.data;
  }

  /** The data; each cell gets its entry as `dataSource`. */
  set array(data: readonly unknown[]) {
    this.data = data ?? [];
    this.refreshCells();
    this.scroller.settle();
  }

  get renderHandler(): CellRenderer<Cell> | null {
    return this.handler;
  }

  /** Fills a cell. Runs before the next drawing for all cells in view, and for each that scrolls in. */
  set renderHandler(handler: CellRenderer<Cell> | null) {
    this.handler = handler;
    this.refreshCells();
  }

  /** Has all cells in view filled anew. */
  refreshCells(): void {
    this.stale = true;
  }

  /** Cells in a row of a vertical list, or in a column of a horizontal one; 0 for as many as there is room for. */
  get columns(): number {
    if (this.perLine) return this.perLine;
    const [room, cell, gap] = this.isVertical
      ? [this.ownWidth ?? 0, this.cellWidth, this.gapX]
      : [this.ownHeight ?? 0, this.cellHeight, this.gapY];
    return Math.max(1, Math.floor((room + gap) / (cell + gap || 1)));
  }

  set columns(count: number) {
    this.perLine = count;
    this.refreshCells();
  }

  get spaceX(): number {
    return this.gapX;
  }

  set spaceX(gap: number) {
    this.gapX = gap;
    this.refreshCells();
  }

  get spaceY(): number {
    return this.gapY;
  }

  set spaceY(gap: number) {
    this.gapY = gap;
    this.refreshCells();
  }

  get direction(): 'vertical' | 'horizontal' {
    return this.isVertical ? 'vertical' : 'horizontal';
  }

  set direction(direction: 'vertical' | 'horizontal') {
    this.isVertical = direction === 'vertical';
    this.refreshCells();
  }

  get cellWidth(): number {
    return this.sample().width;
  }

  get cellHeight(): number {
    return this.sample().height;
  }

  /** Brings an entry to the start of the view, or as near as the list's end lets it. */
  scrollTo(index: number): void {
    this.scrollValue = Math.floor(index / this.columns) * this.lines().step;
  }

  /** The cells in view, first entry first. */
  get cells(): Cell[] {
    this.update();
    return [...this.shown.keys()].sort((a, b) => a - b).map((index) => this.shown.get(index)!);
  }

  /** The cell that shows an entry, if it is in view. */
  cellOf(index: number): Cell | undefined {
    this.update();
    return this.shown.get(index);
  }

  /** A cell to measure; it will show the first entry. */
  private sample(): UINode {
    const known = this.shown.values().next().value ?? this.idle[0];
    if (known) return known;
    const cell = this.createCell();
    this.idle.push(cell);
    return cell;
  }

  /** From the start of one line to the next, and the space between them. */
  private lines(): { step: number; gap: number } {
    const [cell, gap] = this.isVertical ? [this.cellHeight, this.gapY] : [this.cellWidth, this.gapX];
    // others may have no length but that of their cells
    const seen = this.opensWhole ? Math.floor((this.viewLength + gap) / (cell + gap)) : 0;
    const isSpread = seen > 1 && seen * this.columns < this.data.length;
    const wide = isSpread ? (this.viewLength - seen * cell) / (seen - 1) : gap;
    return { step: cell + wide, gap: wide };
  }

  protected contentLength(): number {
    const count = Math.ceil(this.data.length / this.columns);
    const { step, gap } = this.lines();
    return count ? count * step - gap : 0;
  }

  protected override naturalWidth(): number {
    return this.isVertical ? this.columns * (this.cellWidth + this.gapX) - this.gapX : this.contentLength();
  }

  protected override naturalHeight(): number {
    return this.isVertical ? this.contentLength() : this.columns * (this.cellHeight + this.gapY) - this.gapY;
  }

  protected override childChanged(): void {}

  protected override resized(): void {
    this.refreshCells();
    super.resized();
  }

  protected override draw(): void {
    this.update();
  }

  /** Puts cells where the view is now, and fills those that are new there. */
  private update(): void {
    const renderAll = this.stale;
    this.stale = false;
    if (renderAll) this.scroller.settle();
    const [first, end] = this.range();
    for (const [index, cell] of this.shown) {
      if (index >= first && index < end) continue;
      this.shown.delete(index);
      this.idle.push(cell);
      cell.visible = false;
    }
    for (let index = first; index < end; index++) {
      const known = this.shown.get(index);
      if (known && !renderAll) continue;
      const cell = known ?? this.takeCell();
      this.shown.set(index, cell);
      this.fill(cell, index);
    }
  }

  /** Numbers of the entries in view: the first, and the one after the last. */
  private range(): [first: number, end: number] {
    if (!this.data.length) return [0, 0];
    const { columns } = this;
    const line = this.lines().step || 1;
    const start = Math.max(0, Math.floor(this.scroller.value / line));
    const stop = Math.ceil((this.scroller.value + this.viewLength) / line);
    return [start * columns, Math.min(this.data.length, Math.max(0, stop) * columns)];
  }

  private takeCell(): Cell {
    const cell = this.idle.shift() ?? this.createCell();
    if (cell.parent !== this) this.addChild(cell);
    cell.visible = true;
    return cell;
  }

  private fill(cell: Cell, index: number): void {
    const line = Math.floor(index / this.columns);
    const place = index % this.columns;
    const along = line * this.lines().step;
    if (this.isVertical) cell.pos(place * (this.cellWidth + this.gapX), along);
    else cell.pos(along, place * (this.cellHeight + this.gapY));
    cell.dataSource = this.data[index];
    this.handler?.(cell, index);
  }

  protected override dispose(): void {
    for (const cell of this.idle) cell.destroy();
    super.dispose();
  }
}
