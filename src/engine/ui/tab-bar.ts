import { CheckBox } from './check-box';
import { UINode } from './node';
import { pictureOfPair } from './pair';

/** Tabs side by side, one of which is chosen. They are the bar's children, or made from captions and a skin. */
export class TabBar extends UINode {
  /** Runs at each choice, also when the chosen tab is chosen again. */
  selectHandler: ((index: number) => void) | null = null;
  skin = '';
  space = 0;
  private chosen = -1;
  /** Children that choose themselves when they are touched. */
  private readonly tabs = new WeakSet<UINode>();
  private captions: readonly string[] = [];

  get labels(): readonly string[] {
    return this.captions;
  }

  /** Makes one tab for each caption; they share the bar's width. */
  set labels(labels: readonly string[]) {
    this.captions = labels;
    this.destroyChildren();
    for (const text of labels) {
      const tab = new CheckBox();
      tab.skin = pictureOfPair(this.skin, false);
      tab.text = text;
      this.addChild(tab);
    }
    this.share();
  }

  private share(): void {
    const count = this.captions.length;
    const width = (this.width - this.space * (count - 1)) / count;
    for (const [index, tab] of this.children.slice(0, count).entries()) {
      tab.resize(width, this.height).pos(index * (width + this.space), 0);
    }
  }

  protected override resized(): void {
    this.share();
    super.resized();
  }

  /** The chosen tab, from 0; -1 for none. */
  get selectedIndex(): number {
    return this.chosen;
  }

  set selectedIndex(index: number) {
    this.chosen = index;
    this.mark();
    if (index >= 0) this.selectHandler?.(index);
  }

  private mark(): void {
    this.children.forEach((tab, index) => {
      if (tab instanceof CheckBox) tab.selected = index === this.chosen;
    });
  }

  protected override childChanged(child: UINode): void {
    super.childChanged(child);
    if (child.parent !== this || this.tabs.has(child)) return;
    this.tabs.add(child);
    child.on('click', this, () => {
      this.selectedIndex = this.children.indexOf(child);
    });
  }
}
