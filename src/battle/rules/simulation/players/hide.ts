import type { BattleEntity } from '../../entity/battle-entity';
import type { BoxEntity } from '../../entity/box-entity';
import { SlotType } from '../../entity/components/weapon-slot';
import { castSlotSkill } from '../../match/cast-slot-skill';
import { GameState } from '../../match/game-state';
import { Thumbs } from './thumbs';

/** So near a found ghost lets the king come before it does something about it, and so far it runs. */
const fright = 5;
const safety = 14;
/** How near the middle of a hiding place is near enough. */
const there = 0.6;

/** A ghost mini goes where furniture is missing and stands in for it. One with `nerves` also gets away once it is found. */
export const hide = (nerves: boolean) => (player: BattleEntity) => {
  const thumbs = new Thumbs(player);
  const { battleData, modelComponent, currentAttribute, weaponComponent } = player;
  const { entityComponent } = battleData;
  const press = (slot: SlotType) => castSlotSkill(player, weaponComponent.slot[slot]!);
  let place: BoxEntity | null = null;

  const kingsWay = (x: number, z: number) => {
    const { pos } = battleData.bossInfo!.moveComponent;
    return Math.hypot(pos.x - x, pos.z - z);
  };

  /** The nearest free place that the king is not at. */
  function findPlace(): BoxEntity | null {
    const isFree = ({ currentAttribute: { IsDead }, isNobody, moveComponent: { pos } }: BoxEntity) =>
      IsDead && isNobody && kingsWay(pos.x, pos.z) > safety;
    const free = entityComponent.boxes.filter(isFree);
    return free.sort((a, b) => thumbs.distanceTo(a) - thumbs.distanceTo(b))[0] ?? null;
  }

  function goTo(target: BoxEntity): void {
    const { pos } = target.moveComponent;
    if (thumbs.distanceTo(target) + target.moveComponent.r > there) {
      thumbs.walkTo(pos);
      return;
    }
    thumbs.stand();
    if (modelComponent.isRoleModel) press(SlotType.Attack);
  }

  return () => {
    if (currentAttribute.IsDead) return;
    const { pos } = thumbs;
    const isHunted = battleData.isThisState(GameState.Fight) && kingsWay(pos.x, pos.z) < fright;
    if (nerves && isHunted && player.PriorityGhostMini()) {
      press(SlotType.Assist);
      press(SlotType.Skill_2);
      if (!place || kingsWay(place.moveComponent.pos.x, place.moveComponent.pos.z) < safety)
        place = findPlace();
    }
    place ??= findPlace();
    if (place) goTo(place);
  };
};
