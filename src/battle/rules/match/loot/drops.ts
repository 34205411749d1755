/*
 * Hands out experience and loot from boxes, kills and bosses. What is drawn is sorted by item
 * type: experience goes into the hero's attributes and may raise his level, while other things are
 * added to his drops and laid on the ground. The drops list is what a hero has collected so far,
 * and it passes to whoever kills him. Both kinds are announced to the entity component, which is
 * told the receiver, the item and the place.
 */
import { GetItemByWeight, GetRandomNumber } from '../../../../app/utils/random';
import { ConfigData } from '../../../../data/config/config-data';
import { type BoxConfig, ItemType } from '../../../../data/config/items';
import { KnownItem } from '../../../../data/config/known-items';
import { CreateItem } from '../../../../data/records/create-item';
import type { ItemInfo } from '../../../../data/records/item-info';
import { ItemUtils } from '../../../../data/records/item-utils';
import { type Point, Vector3 } from '../../../../engine/core/maths';
import { BattleType } from '../../entity/kinds';
import type { Target } from '../../entity/registry/distances';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';
import { GetSelectSkillsCmd } from '../../skill/get-select-skills-cmd';

/** Orbs that fly to whoever gained experience. */
const orbs = 5;
const levelUpFx = 'Battle/Prefabs/SpecialEffects/16_FX_QX_shengji';
const levelUpFxSeconds = 2;

/**
 * Shared by all drops and overwritten by the next one, so its value holds only for the call it is
 * passed to.
 */
const dropPoint = new Vector3();

export function DropExp(source: BattleEntity, target: Target, amount: number): void {
  if (source.battleData.IsThisBattleType(BattleType.Ghost)) return;
  // The whole amount is booked here once. The orbs below share a single item, so their number does
  // not multiply the experience.
  gainExp(source, amount);
  const orb = CreateItem(KnownItem.Exp, amount);
  for (let i = 0; i < orbs; i++) announce(source, orb, target.moveComponent.pos);
}

/** At most one level a time; what is left over counts for the next. */
export function gainExp(hero: BattleEntity, amount: number): void {
  const { currentAttribute } = hero;
  // Read before the level rises, so that the same limit is compared and subtracted. With a limit
  // of 100, 90 in hand and 250 gained, 340 becomes 240 and one level; the 240 wait for the next
  // gain.
  const { maxExp } = currentAttribute;
  currentAttribute.exp += amount;
  if (currentAttribute.exp >= maxExp) {
    currentAttribute.exp -= maxExp;
    levelUp(hero);
  }
  currentAttribute.commit();
}

function levelUp(hero: BattleEntity): void {
  const { currentAttribute, soundComponent, skillComponent } = hero;
  currentAttribute.level += 1;
  hero.PlayerFollowFx(levelUpFx, levelUpFxSeconds);
  hero.commit();
  currentAttribute.SkillCount += 1;
  soundComponent.soundId = 'levelup';
  soundComponent.commit();
  // Sent after SkillCount has gone up, and not awaited: the lines below run without its result.
  void new GetSelectSkillsCmd().send(hero);
  // Each level unlocks one more career skill, until none is locked.
  const locked = skillComponent.GetFirstLockedCareerCastSkill();
  if (locked) skillComponent.activeSkill(locked.skillConfig.ID);
  skillComponent.commit();
}

/** Gives one thing from each of the box's groups. */
export function OpenBox(source: BattleEntity, box: BoxEntity): void {
  for (const group of box.config.Param) {
    // A group without rows gives an empty list, and a draw without a result skips only this group.
    const drawn = GetItemByWeight(ConfigData.boxByBoxIdConfigs.get(Number(group)) ?? []);
    if (!drawn) continue;
    if (ConfigData.itemConfig.get(drawn.ItemId)?.Type === ItemType.Battle_Exp)
      DropExp(source, box, drawn.ItemNum);
    else DropBox(source, box, drawn);
  }
}

function DropBox(source: BattleEntity, box: BoxEntity, { ItemId, ItemNum }: BoxConfig): void {
  // An ItemId of 0 is a draw that gives nothing.
  if (ItemId !== 0) DropBox2(source, box, ItemId, ItemNum);
}

/** Lays something on the ground near its last owner. It already belongs to whoever earned it. */
function DropBox2(source: BattleEntity, target: Target, id: number, count: number): void {
  const item = CreateItem(id, count);
  const angle = GetRandomNumber(0, 2 * Math.PI);
  // A negative distance lands on the opposite side: angle 0 with -3 puts the item 3 behind the
  // target along z, and with 1 it lies 1 in front.
  const distance = GetRandomNumber(-3, 1);
  dropPoint.set(Math.sin(angle) * distance, 0, Math.cos(angle) * distance).add(target.moveComponent.pos);
  announce(source, item, dropPoint);
  source.drops.push(item);
}

/** A kill hands over everything that the victim had collected. */
export function DropEnemyItems(source: BattleEntity, target: BattleEntity): void {
  for (const item of target.drops) {
    source.drops.push(item);
    announce(source, item, target.moveComponent.pos);
  }
  // Emptied only after everything has been handed over, so a victim who comes back and dies again
  // does not give the same things twice.
  target.drops.length = 0;
}

export function DropBossItems(source: BattleEntity, boss: BattleEntity): void {
  const { battlePrepareData, outside } = source.battleData;
  // A map without a row or a drop list yields no chests, and the loop does nothing.
  const chests = ConfigData.bossMapConfigs.get(battlePrepareData.BossMapId)?.DropList ?? [];
  for (const chest of chests) {
    for (const { ItemId, Count } of ItemUtils.OpenBox2RewardList(
      outside,
      ConfigData.itemConfig.get(chest)!,
    )) {
      // Count is turned into a whole number, with any fraction cut off: 2.7 gives 2.
      const count = Math.trunc(Number(Count));
      // Rewards from chests mark experience as Exp, whereas boxes on the map use Battle_Exp.
      if (ConfigData.itemConfig.get(ItemId)?.Type === ItemType.Exp) DropExp(source, boss, count);
      else DropBox2(source, boss, ItemId, count);
    }
  }
}

function announce(receiver: BattleEntity, item: ItemInfo, pos: Point): void {
  const { entityComponent } = receiver.battleData;
  entityComponent.AddItem(receiver, item, pos);
  entityComponent.commit();
}
