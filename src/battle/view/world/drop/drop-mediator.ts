import type { Object3D } from 'three';
import { Script3DMediator } from '../../../../app/script-mediators';
import { Time } from '../../../../app/utils/time';
import { ItemType } from '../../../../data/config/items';
import type { ItemInfo } from '../../../../data/records/item-info';
import type { Point } from '../../../../engine/core/maths';
import { BattleEntityComponent } from '../../../rules/entity/registry/battle-entity-component';
import type { TransformEntity } from '../../../rules/entity/transform-entity';
import { ViewPool } from '../view-pool';
import { DropItemMediator } from './drop-item-mediator';
import { dropModelOf } from './drop-models';
import type { DropSystem } from './drop-system';
import type { DropTexts } from './drop-texts';

export const DropItemPool = new ViewPool((owner) => new DropItemMediator(owner));

const withText = [ItemType.Coin, ItemType.Diamond, ItemType.Equip];

/** Lets everything that somebody earns drop and fly to him. */
export class DropMediator extends Script3DMediator<DropSystem> {
  private readonly drops = new Set<DropItemMediator>();

  constructor(
    root: Object3D,
    private readonly texts: DropTexts,
  ) {
    super();
    this.attachTo(root);
  }

  override doInit(): Promise<void> {
    this.listen(this.system.battleData.entityComponent, BattleEntityComponent.ADD_ITEM, this.OnAddItem);
    return super.doInit();
  }

  private OnAddItem({ moveComponent }: TransformEntity, item: ItemInfo, pos: Point): void {
    const model = dropModelOf(item);
    if (!DropItemPool.has(model)) return;
    const drop = DropItemPool.Get(model);
    drop.SetData(moveComponent, item, pos);
    this.drops.add(drop);
    if (withText.includes(item.config.Type)) this.texts.show(drop.owner, item);
  }

  override update(): void {
    const seconds = Time.TimeDelta;
    for (const drop of this.drops) {
      if (!drop.move(seconds)) continue;
      this.drops.delete(drop);
      this.texts.hide(drop.owner);
      DropItemPool.Release(drop);
    }
  }
}
