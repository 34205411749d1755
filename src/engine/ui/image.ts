import { type Edges, windowInside } from './coordinates';
import type { Slice } from './description';
import { UINode } from './node';
import { PictureView } from './picture-view';
import { type Picture, pictures, previewsInSight } from './pictures';
import { type Container, Texture } from './pixi';

/** A colour as 0xrrggbb. */
export function rgb(color: string): number {
  const digits = color.replace('#', '');
  const long = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return Number.parseInt(long.slice(0, 6), 16) || 0;
}

/** Shows a picture by its path, a colour, or what a 3D camera sees. */
export class ImageNode extends UINode {
  protected readonly view: PictureView;
  /** Its picture hides all that lies beneath. */
  opaque = false;
  private path = '';
  private picture: Picture | undefined;
  private borders: Slice | undefined;
  private tint = '';
  private stale = true;
  /** What a mask leaves of the width. */
  private keptFrom = 0;
  private keptTo = 0;

  constructor(view = new PictureView(), display: Container = view) {
    super(display);
    this.view = view;
  }

  /** Path of the picture, as 'Lobby/ws_coin.png'; empty for none. */
  get skin(): string {
    return this.path;
  }

  set skin(path: string) {
    if (path === this.path) return;
    this.path = path;
    this.show(pictures.get(path));
  }

  /** A picture that has no path, as a preview of a 3D model. */
  get texture(): Texture | null {
    return this.picture?.texture ?? null;
  }

  set texture(texture: Texture | null) {
    this.path = '';
    this.view.texture = texture ?? Texture.EMPTY; // at once: its maker may leave it before it is drawn
    this.show(texture ? { texture, width: texture.width, height: texture.height } : undefined);
  }

  /** Whether it hides what lies beneath now, its picture having come. */
  get isOpaque(): boolean {
    return this.opaque && this.picture !== undefined;
  }

  /** Borders that keep their size when the picture is stretched; else those that the picture brings along. */
  get slice(): Slice | undefined {
    return this.borders ?? this.picture?.slice;
  }

  set slice(slice: Slice | undefined) {
    this.borders = slice;
    this.stale = true;
  }

  /** Multiplied into the picture; without a picture the node is a plain area of this colour. */
  get color(): string {
    return this.tint;
  }

  set color(color: string) {
    this.tint = color;
    this.view.color = color ? rgb(color) : 0xffffff;
    this.stale = true;
  }

  private show(picture: Picture | undefined): void {
    this.picture = picture;
    this.stale = true;
    if (this.ownWidth === undefined || this.ownHeight === undefined) this.resized();
  }

  protected override naturalWidth(): number {
    return this.picture?.width ?? super.naturalWidth();
  }

  protected override naturalHeight(): number {
    return this.picture?.height ?? super.naturalHeight();
  }

  protected override resized(): void {
    this.stale = true;
    super.resized();
  }

  protected override draw(gray: boolean, window?: Edges): void {
    if (this.path && !this.picture) this.lookAgain();
    if (!this.path && this.picture) previewsInSight.add(this.picture.texture);
    const { view } = this;
    view.gray = gray;
    this.fitIntoMask();
    if (this.stale) {
      this.stale = false;
      view.texture = this.picture?.texture ?? Texture.WHITE;
      view.rectangles = this.shape();
    }
    view.cutTo(window);
  }

  protected override dispose(): void {
    super.dispose();
    this.view.clear();
  }

  /** The picture may have been loaded since. */
  private lookAgain(): void {
    const picture = pictures.get(this.path);
    if (picture) this.show(picture);
    else pictures.onMissing?.(this.path);
  }

  /** A stretched picture ends where its mask does, instead of being cut there: so a bar's fill keeps its round ends. */
  private fitIntoMask(): void {
    const { width, slice } = this;
    const own = slice && this.keptByMask();
    const shared = slice && !own && this.parent?.keptByMask();
    const kept = own || (shared && windowInside(this.display, shared));
    const from = kept ? Math.max(0, Math.min(kept.left, width)) : 0;
    const to = kept ? Math.max(from, Math.min(kept.right, width)) : width;
    if (from === this.keptFrom && to === this.keptTo) return;
    this.keptFrom = from;
    this.keptTo = to;
    this.stale = true;
  }

  private shape(): readonly number[] {
    const { picture, slice, width, height, keptFrom, keptTo } = this;
    if (!picture) return this.tint && !this.path ? [0, 0, width, height, 0, 0, 1, 1] : [];
    if (!slice) return [0, 0, width, height, 0, 0, 1, 1];
    const kept = keptTo - keptFrom;
    if (kept === width) return stretchedPicture(width, height, picture, slice);
    // with less room than the ends need, they get narrow, not low
    const room = Math.max(kept, slice[1] + slice[3]);
    const shape = stretchedPicture(room, height, picture, slice);
    for (let left = 0; left < shape.length; left += 8)
      for (const edge of [left, left + 2]) shape[edge] = keptFrom + (shape[edge]! * kept) / room;
    return shape;
  }
}

/** Nine `rectangles` of a `PictureView`: corners keep their size, edges stretch one way, the middle both ways. */
function stretchedPicture(
  width: number,
  height: number,
  picture: { width: number; height: number },
  [top, right, bottom, left]: Slice,
): number[] {
  const fit = Math.min(1, width / (left + right || 1), height / (top + bottom || 1));
  const x = [0, left * fit, width - right * fit, width];
  const y = [0, top * fit, height - bottom * fit, height];
  const u = [0, left / picture.width, 1 - right / picture.width, 1];
  const v = [0, top / picture.height, 1 - bottom / picture.height, 1];
  const shape: number[] = [];
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      const [x0, x1] = [x[column]!, x[column + 1]!];
      const [y0, y1] = [y[row]!, y[row + 1]!];
      if (x0 === x1 || y0 === y1) continue;
      shape.push(x0, y0, x1, y1, u[column]!, v[row]!, u[column + 1]!, v[row + 1]!);
    }
  }
  return shape;
}
