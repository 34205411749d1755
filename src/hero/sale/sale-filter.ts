import type { BaseMediator } from '../../app/base-mediator';
import type { Button, HtmlLabel, List, UINode, ViewOf } from '../../engine/ui';

interface FilterView {
  head: Button;
  headText: HtmlLabel;
  /** Lets down the options. */
  box: UINode;
  list: List<ViewOf<'RoleAndEquip/saleSelectItem'>>;
  mask: UINode;
  headScene: string;
  optionScene: string;
}

/** A head that shows the chosen option, and lets all of them down when it is pressed. */
export class SaleFilter {
  /** The first option takes all. */
  chosen = 0;

  constructor(
    private readonly owner: BaseMediator,
    private readonly view: FilterView,
    private readonly texts: () => readonly string[],
    private readonly onChoice: () => void,
  ) {
    const { head, headScene, list } = view;
    owner.app.touchSystem.Regist(owner, head, () => this.open(!view.box.visible), headScene);
    list.renderHandler = (cell, index) => this.renderOption(cell, index);
    this.choose(0);
  }

  open(isOpen: boolean): void {
    this.view.box.visible = this.view.mask.visible = isOpen;
  }

  choose(index: number): void {
    this.chosen = index;
    this.refresh();
  }

  /** Writes all texts, in the player's language. */
  refresh(): void {
    const texts = this.texts();
    this.view.headText.text = texts[this.chosen]!;
    this.view.list.array = texts;
  }

  private renderOption(cell: ViewOf<'RoleAndEquip/saleSelectItem'>, index: number): void {
    cell.html_text.text = cell.dataSource as string;
    cell.image_select.visible = index === this.chosen;
    const choose = () => {
      this.open(false);
      this.choose(index);
      this.onChoice();
    };
    this.owner.app.touchSystem.Regist(this.owner, cell.btn, choose, this.view.optionScene);
  }
}
