import type { Object3D } from 'three';
import { BigNumberHelper } from '../../../../app/utils/big-number-helper';
import { ItemType } from '../../../../data/config/items';
import type { ItemInfo } from '../../../../data/records/item-info';
import { engine } from '../../../../engine';
import type { SceneCamera } from '../../../../engine/scene';
import { createView } from '../../../../engine/ui';

/** From the drop to the corner of its label, in stage pixels. */
const corner = { x: -150, y: -80 };
const middle = 145;
/** From one label up to the next. */
const step = 34;
/** What a label takes up and down: less than a step, as places on the stage are rounded. */
const line = 33;
/** What a label leaves free beside it. */
const gap = 6;

/** Says what has dropped: how much money, or which piece of gear. */
export class DropTextItemMediator {
  readonly view = Object.assign(createView('Battle/DropItemName'), { visible: false });
  private target!: Object3D;

  SetData(target: Object3D, item: ItemInfo): void {
    const { html_name } = this.view;
    this.target = target;
    html_name.text =
      item.config.Type === ItemType.Equip ? item.GetQualityItemName() : BigNumberHelper.converStr(item.count);
    html_name.x = middle - html_name.contentWidth / 2;
    this.view.visible = true;
  }

  follow(camera: SceneCamera): void {
    const { x, y } = engine.world.toStage(camera, this.target.position);
    this.view.pos(x + corner.x, y + corner.y);
  }

  /** Goes up until it can be read beside those that have their places. */
  makeRoom(others: readonly DropTextItemMediator[]): void {
    const { view } = this;
    for (let other = others.find(this.covers, this); other; other = others.find(this.covers, this))
      view.y = other.view.y - step;
  }

  private covers({ view, width }: DropTextItemMediator): boolean {
    const isBeside = Math.abs(view.x - this.view.x) >= (width + this.width) / 2 + gap;
    return !isBeside && Math.abs(view.y - this.view.y) < line;
  }

  private get width(): number {
    return this.view.html_name.contentWidth;
  }
}
