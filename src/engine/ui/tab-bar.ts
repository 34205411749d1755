import { CheckBox } from './check-box';
import { UINode } from './node';

/** Tabs, one of which is chosen. They are the bar's children. */
export class TabBar extends UINode {
  /** Runs at each choice, also when the chosen tab is chosen again. */
  selectHandler: ((index: number) => void) | null = null;
  private chosen = -1;
  /** Children that choose themselves when they are touched. */
  private readonly tabs = new WeakSet<UINode>();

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
