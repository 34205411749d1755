import { Vector3 } from '../../../../engine/core/maths';
import { SlotType } from '../../entity/components/weapon-slot';
import { GameState } from '../../entity/game-state';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';
import { sees } from './eyes';
import { flatDistance, Thumbs } from './thumbs';

/** How far from the king the next place must be of a ghost that gets away once it is found; who stays goes nowhere. */
export const flight = { none: 0, far: 16, farthest: 26 };
/** So near he sees through everything. */
const caught = 5;
/** How near the middle of a hiding place is near enough. */
const there = 0.6;
/** So near the king's steps make a ghost look for him, and so many frames later it no longer counts on where he was. */
const loud = 24;
const memory = 180;

/** A ghost mini goes where furniture is missing and stands in for it. */
export const hide = (safe: number) => (player: BattleEntity) => {
  const thumbs = new Thumbs(player);
  const { battleData, modelComponent, currentAttribute } = player;
  const { entityComponent } = battleData;
  const press = (slot: SlotType) => thumbs.press(slot);
  /** In the hunt it stays where it has hidden. */
  const isBelow = (box: BoxEntity) =>
    box.currentAttribute.IsDead && thumbs.distanceTo(box) + box.moveComponent.r <= there;
  let place = entityComponent.boxes.find(isBelow) ?? null;

  const king = battleData.bossInfo!;
  const seen = new Vector3();
  let age = memory;

  /** His steps and its heart tell how near the king is, not where. */
  const heard = () => flatDistance(king.moveComponent.pos, thumbs.pos);

  function look(): void {
    age += 1;
    if (player.lookCompnent.lookEntity !== king && !sees(player, king)) return;
    seen.copy(king.moveComponent.pos);
    age = 0;
  }

  /** From where it has seen him; who only hears him takes him to be right here. */
  const kingsWay = (x: number, z: number) => {
    const pos = age < memory ? seen : thumbs.pos;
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
    else if (safe && battleData.isThisState(GameState.Fight) && heard() < loud) press(SlotType.Skill_1); // where is he?
  }

  const isFound = () =>
    battleData.isThisState(GameState.Fight) && heard() <= caught && player.PriorityGhostMini();

  /** It is already there, or has seen the king near it. */
  const isUseless = (box: BoxEntity) => {
    const { x, z } = box.moveComponent.pos;
    return isBelow(box) || (age < memory && kingsWay(x, z) < safe);
  };

  return () => {
    if (currentAttribute.IsDead) return;
    look();
    if (safe && isFound()) {
      player.lookCompnent.resetLookEntity(); // the pad is hidden while it watches him
      press(SlotType.Skill_3);
      press(SlotType.Skill_2);
      if (!place || isUseless(place)) place = findPlace();
    }
    place ??= findPlace();
    if (place) goTo(place);
  };
};
