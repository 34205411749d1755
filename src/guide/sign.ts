import { Box, ImageNode, Label } from '../engine/ui';

/** Glass around the words. */
const rim = { x: 18, y: 8 };

/** Words on dark glass, so that they can be read over any screen. */
export class Sign extends Box {
  private readonly plate = Object.assign(new ImageNode(), { skin: 'Texture/badge.png' });
  private readonly label: Label;

  constructor(style: Partial<Label>) {
    super();
    this.label = Object.assign(new Label(), { font: 'TitleFont', align: 'center', ...style });
    this.addChildren(this.plate, this.label);
  }

  write(text: string, size: number): void {
    const { label, plate } = this;
    Object.assign(label, { text, size });
    this.visible = text !== '';
    this.resize(label.textWidth + rim.x * 2, label.textHeight + rim.y * 2);
    plate.resize(this.width, this.height);
    label.pos((this.width - label.width) / 2, rim.y);
  }
}
