import { Button } from './button';
import { pictureOfPair } from './pair';

/** A switch. It shows the second picture of its pair while it is on, and a child named "selected" if it has one. */
export class CheckBox extends Button {
  private isOn = false;

  constructor() {
    super();
    this.on('click', this, () => {
      if (this.disabled) return;
      this.selected = !this.isOn;
      this.emit('change');
    });
  }

  get selected(): boolean {
    return this.isOn;
  }

  set selected(selected: boolean) {
    this.isOn = selected;
    this.skin = pictureOfPair(this.skin, selected);
    const mark = this.childByName('selected');
    if (mark) mark.visible = selected;
  }
}
