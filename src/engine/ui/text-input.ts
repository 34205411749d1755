import { ImageNode } from './image';
import { Label } from './label';
import { stageWidth } from './stage-size';

/** Pixels between the border and the text. */
const inset = 16;
const pale = 0.5;

/** A line of text that the player can write. The page's own input field stands over it while it is edited. */
export class TextInput extends ImageNode {
  /** The longest text in signs; 0 for any. */
  maxChars = 0;
  readonly label = new Label();
  private value = '';
  private hint = '';
  private field: HTMLInputElement | undefined;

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
    const canvas = typeof document === 'undefined' ? null : document.querySelector('canvas');
    if (!canvas || this.field) return;
    const field = document.createElement('input');
    this.field = field;
    field.value = this.value;
    if (this.maxChars) field.maxLength = this.maxChars;
    this.cover(field, canvas.getBoundingClientRect());
    field.oninput = () => {
      this.text = field.value;
      this.emit('change');
    };
    field.onblur = () => this.finish();
    field.onkeydown = (event) => {
      event.stopPropagation();
      if (event.key === 'Enter') field.blur();
    };
    document.body.append(field);
    this.label.visible = false;
    field.focus();
  }

  private cover(field: HTMLInputElement, stage: DOMRect): void {
    const scale = stage.width / stageWidth;
    const { x, y } = this.localToGlobal();
    const { size, color } = this.label;
    Object.assign(field.style, {
      position: 'fixed',
      left: `${stage.left + x * scale}px`,
      top: `${stage.top + y * scale}px`,
      width: `${this.width * scale}px`,
      height: `${this.height * scale}px`,
      boxSizing: 'border-box',
      padding: `0 ${inset * scale}px`,
      border: 'none',
      outline: 'none',
      background: 'transparent',
      color,
      // phones zoom in on fields with smaller letters
      fontSize: `${Math.max(16, size * scale)}px`,
    });
  }

  private finish(): void {
    const { field } = this;
    this.field = undefined;
    field?.remove();
    this.label.visible = true;
  }

  protected override dispose(): void {
    this.finish();
    super.dispose();
  }
}
