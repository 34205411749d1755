import { ImageNode } from './image';
import { Label } from './label';
import { keepMoving, rest } from './moving';
import type { UINode } from './node';
import { PageField } from './page-field';
import { stageWidth } from './stage-size';

/** Pixels between the border and the text. */
const inset = 16;
const pale = 0.7;

/** A line of text that the player can write. The page's own input field stands over it while it is edited. */
export class TextInput extends ImageNode {
  /** The longest text in signs; 0 for any. */
  maxChars = 0;
  readonly label = new Label();
  private value = '';
  private hint = '';
  private field: PageField | undefined;

  constructor() {
    super();
    this.touch = 'on';
    this.label.valign = 'middle';
    this.addChild(this.label);
    Object.assign(this.label, { left: inset, right: inset, top: 0, bottom: 0 });
    this.on('click', this, this.edit);
    this.write();
  }

  get text(): string {
    return this.value;
  }

  set text(text: string) {
    const value = String(text ?? '');
    this.value = this.maxChars ? [...value].slice(0, this.maxChars).join('') : value;
    this.write();
  }

  /** Stands in the empty field. */
  get prompt(): string {
    return this.hint;
  }

  set prompt(prompt: string) {
    this.hint = prompt;
    this.write();
  }

  private write(): void {
    this.label.text = this.value || this.hint;
    this.label.alpha = this.value ? 1 : pale;
  }

  private edit(): void {
    if (typeof document === 'undefined' || this.field) return;
    const write = (text: string) => {
      this.text = text;
      this.emit('change');
    };
    this.field = new PageField(this.value, this.maxChars, write, () => this.finish());
    this.label.visible = false;
    this.placeField(this.field);
    this.field.open();
    keepMoving(this);
  }

  /** The field follows its node, and goes when a dialog covers that or its screen closes. */
  advance(): void {
    if (this.field && this.canBeTouched()) this.placeField(this.field);
    else this.finish();
  }

  private canBeTouched(): boolean {
    const { x, y } = this.localToGlobal(this.width / 2, this.height / 2);
    let root: UINode = this;
    while (root.parent) root = root.parent;
    return this.contains(root.pick(x, y));
  }

  private placeField(field: PageField): void {
    const stage = document.querySelector('canvas')!.getBoundingClientRect();
    const scale = stage.width / stageWidth;
    const { x, y } = this.localToGlobal();
    const place = { left: stage.left + x * scale, top: stage.top + y * scale };
    const { size, color } = this.label;
    field.place(
      { ...place, width: this.width * scale, height: this.height * scale },
      { color, size: size * scale, inset: inset * scale },
    );
  }

  private finish(): void {
    rest(this);
    this.field?.close();
    this.field = undefined;
    this.label.visible = true;
  }

  protected override dispose(): void {
    this.finish();
    super.dispose();
  }
}
