/*
 * Sets up a battle's boxes and brings broken ones back while the fight lasts. The kinds are drawn
 * by weight, and `fillBox` gives each box the config, skills and hit points of its kind.
 * `BoxRevival` then adds up the fight's time frame by frame, revives a limited number of boxes
 * whenever a period is over, and reports the seconds that are left.
 */
import { GetItemByWeight } from '../../../app/utils/random';
import { ConfigData } from '../../../data/config/config-data';
import { Tunable, tunable } from '../../../data/config/tunables';
import { AttributeUtils } from '../../../data/stats/attribute-utils';
import { GameState } from '../entity/game-state';
import { BoxEntity } from '../fighter/box-entity';
import type { BattleData } from './battle-data';
import { placesOf } from './places';

/** One of several that are drawn by weight. */
export class BoxWeightInfo {
  constructor(
    readonly ItemId: number,
    readonly Weight: number,
  ) {}
}

const boxRadius = 1;

/** Sets up the boxes of an arena or a boss's place, each of a kind that is drawn. */
export function CreateBoxData(battleData: BattleData): void {
  const { mapInfo, entityComponent } = battleData;
  const map = mapInfo.pvpConfig ?? mapInfo.pveConfig;
  if (!map) return;
  // The two lists belong together by position: weight `i` is that of id `i`.
  const kinds = map.BoxList.map((id, i) => new BoxWeightInfo(id, map.BoxWeightList[i]!));
  mapInfo.boxes = map.BoxList.map((id) => ConfigData.itemConfig.get(id)!);
  for (const spot of placesOf(battleData).Boxes.slice(0, map.Box)) {
    const box = new BoxEntity(battleData);
    box.placeAt({ x: spot[0], y: 0, z: spot[1] });
    // Every spot draws from the same list, so one kind can turn up several times.
    fillBox(box, GetItemByWeight(kinds)!.ItemId);
    entityComponent.AddBox(box);
    entityComponent.commit();
  }
}

/** Makes the box one of this kind, unbroken. */
export function fillBox(box: BoxEntity, item: number): void {
  box.config = ConfigData.itemConfig.get(item)!;
  box.skillComponent.skills.push(...box.config.getSkillInfos());
  // Has to come before the next line, which fills the box up to its maximum.
  AttributeUtils.RefreshSingleAttribute(box);
  box.currentAttribute.hp = box.attributeComponent.maxHpValue;
  box.moveComponent.r = boxRadius;
  box.currentAttribute.commit();
}

/** Brings broken boxes back, some at a time. */
export class BoxRevival {
  /** Seconds of fight since the last time. */
  private time = 0;
  private readonly reviveTime = tunable(Tunable.ChestRevivalSeconds);
  private readonly maxReviveCount = tunable(Tunable.ChestRevivals);

  constructor(private readonly battleData: BattleData) {}

  frameUpdate(delta: number): void {
    if (this.battleData.isNotThisState(GameState.Fight)) return;
    this.time += delta;
    if (this.time <= this.reviveTime) return;
    // What exceeds the period is kept, so rounds don't drift: with a period of 90, a time of 90.01
    // goes on from 0.01.
    this.time -= this.reviveTime;
    this.reviveBox();
  }

  secondUpdate(): void {
    this.battleData.BoxCDChange(String(Math.floor(this.reviveTime - this.time)));
    this.battleData.commit();
  }

  private reviveBox(): void {
    const broken = this.battleData.entityComponent.boxes.filter(
      ({ currentAttribute }) => currentAttribute.IsDead,
    );
    // The first in the list come first. With 8 broken and a limit of 6, two wait for the next
    // round.
    for (const box of broken.slice(0, this.maxReviveCount)) {
      box.Reborn();
      box.commit();
    }
  }
}
