/** Where a field stands in the page, in the page's pixels. */
interface FieldPlace {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface FieldLook {
  color: string;
  size: number;
  inset: number;
}

/** The page's own input field. Only that brings up a phone's keyboard. */
export class PageField {
  private readonly field = document.createElement('input');

  constructor(text: string, maxLength: number, changed: (text: string) => void, left: () => void) {
    const { field } = this;
    field.value = text;
    if (maxLength) field.maxLength = maxLength;
    // players write codes, which phones must neither mend nor begin with a capital
    field.autocapitalize = 'none';
    field.autocomplete = 'off';
    field.spellcheck = false;
    field.setAttribute('autocorrect', 'off');
    field.oninput = () => changed(field.value);
    field.onblur = left;
    field.onkeydown = (event) => {
      event.stopPropagation();
      if (event.key === 'Enter') field.blur();
    };
  }

  /** After its first `place`. */
  open(): void {
    document.body.append(this.field);
    this.field.focus({ preventScroll: true });
  }

  close(): void {
    this.field.onblur = null;
    this.field.remove();
  }

  /** Keeps the field above the keyboard, and the page where it is: some browsers scroll it to the field. */
  place({ left, top, width, height }: FieldPlace, { color, size, inset }: FieldLook): void {
    if (scrollX || scrollY) scrollTo(0, 0);
    const bottom = visualViewport?.height ?? innerHeight;
    const isLifted = top + height > bottom;
    Object.assign(this.field.style, {
      position: 'fixed',
      left: `${left}px`,
      top: `${isLifted ? bottom - height : top}px`,
      width: `${width}px`,
      height: `${height}px`,
      boxSizing: 'border-box',
      padding: `0 ${inset}px`,
      border: 'none',
      outline: 'none',
      background: isLifted ? '#ffffff' : 'transparent',
      color: isLifted ? '#000000' : color,
      // phones zoom in on fields with smaller letters
      fontSize: `${Math.max(16, size)}px`,
    });
  }
}
