import { SlotType } from '../../entity/components/weapon-slot';
import { GameState } from '../../entity/game-state';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';
import { Thumbs } from './thumbs';

/** So near a ghost lets the king come before it does something about it. */
export const fright = {
  /** Stays whatever comes. */
  never: 0,
  /** Gets away once it is found. */
  late: 5,
  /** Moves on when the signs tell that the king is coming. */
  early: 16,
};
/** So near he sees through everything, and so much farther off than its fright is the next place. */
const caught = 5;
const safety = 6;
/** How near the middle of a hiding place is near enough. */
const there = 0.6;

/** A ghost mini goes where furniture is missing and stands in for it. */
export const hide = (wary: number) => (player: BattleEntity) => {
  const thumbs = new Thumbs(player);
  const { battleData, modelComponent, currentAttribute } = player;
  const { entityComponent } = battleData;
  const press = (slot: SlotType) => thumbs.press(slot);
  const safe = Math.max(wary, 2 * caught) + safety;
  /** In the hunt it stays where it has hidden. */
  const isBelow = (box: BoxEntity) =>
    box.currentAttribute.IsDead && thumbs.distanceTo(box) + box.moveComponent.r <= there;
  let place = entityComponent.boxes.find(isBelow) ?? null;

  const kingsWay = (x: number, z: number) => {
    const { pos } = battleData.bossInfo!.moveComponent;
    return Math.hypot(pos.x - x, pos.z - z);
  };

  /** The nearest free place that the king is not at, and that he doesn't reach first. */
  function findPlace(): BoxEntity | null {
    const wayOf = (box: BoxEntity) => {
      const { x, z } = box.moveComponent.pos;
      return thumbs.distanceTo(box) - kingsWay(x, z);
    };
    const isFree = ({ currentAttribute: { IsDead }, isNobody, moveComponent: { pos } }: BoxEntity) =>
      IsDead && isNobody && kingsWay(pos.x, pos.z) > safe;
    const free = entityComponent.boxes.filter(isFree);
    return free.sort((a, b) => wayOf(a) - wayOf(b))[0] ?? null;
  }

  function goTo(target: BoxEntity): void {
    const { pos } = target.moveComponent;
    if (thumbs.distanceTo(target) + target.moveComponent.r > there) {
      thumbs.walkTo(pos);
      return;
    }
    thumbs.stand();
    if (modelComponent.isRoleModel) press(SlotType.Attack);
    else if (wary && battleData.isThisState(GameState.Fight)) press(SlotType.Skill_1); // where is he?
  }

  /** Whether the king is so near that this one can't stay. Who trusts the disguise waits until it is seen through. */
  function mustLeave(): boolean {
    const distance = kingsWay(thumbs.pos.x, thumbs.pos.z);
    if (battleData.isNotThisState(GameState.Fight) || distance > wary) return false;
    return wary > caught || player.PriorityGhostMini();
  }

  return () => {
    if (currentAttribute.IsDead) return;
    if (mustLeave()) {
      if (kingsWay(thumbs.pos.x, thumbs.pos.z) < caught) {
        press(SlotType.Skill_3);
        press(SlotType.Skill_2);
      }
      if (!place || kingsWay(place.moveComponent.pos.x, place.moveComponent.pos.z) < safe)
        place = findPlace();
    }
    place ??= findPlace();
    if (place) goTo(place);
  };
};
