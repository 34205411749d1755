/*
 * Casts the active skills of the tables one by one, each in a new fight, and checks that something
 * changes, numbers stay finite, everything ends and nobody stays stunned or held. The function
 * tryOut plays one skill and returns four verdicts. The test chooses the distance and collects
 * each row that fails, so one run names them all.
 */
import { beforeAll, expect, test } from 'vitest';
import { ConfigData } from '../../../data/config/config-data';
import { CastType, IndicateType, SkillType } from '../../../data/config/skill-codes';
import type { SkillConfig } from '../../../data/config/skills';
import { loadTables } from '../../../data/fixtures';
import { SkillInfo } from '../../../data/stats/skill-info';
import { BoxEntity } from '../fighter/box-entity';
import { addHero, cast, openFight } from './fixtures';
import { SkillUtils } from './skill-utils';

beforeAll(loadTables);

const firstHero = 101;
/** The longest that anything lasts which a skill leaves behind, in seconds. */
const patience = 12;

/** Lets a hero, boss or ghost who knows the skill cast it at somebody who stands there, and watches what changes. */
function tryOut(row: SkillConfig, distance: number) {
  const { battle, pass } = openFight();
  const knows = ({ Skills }: { Skills: readonly string[] }) =>
    Skills.includes(row.ID) || Skills.includes(row.Original);
  // The first role in the table that knows the skill, or its original, casts it; if there is none,
  // the default hero does.
  const caster = addHero(battle, 30, 30, ConfigData.roleConfig.valueList.find(knows)?.ID ?? firstHero);
  // A larger caster gets more room: with radius 0.6 the victim stands at the given distance, with
  // radius 1.6 one unit farther.
  const victim = addHero(battle, 30, 30 + distance + caster.moveComponent.r - 0.6);
  const box = new BoxEntity(battle);
  box.moveComponent.pos = { x: 50, y: 0, z: 50 };
  battle.entityComponent.AddBox(box);
  const people = [caster, victim];
  // Half of his 1000 hit points, so that healing can show as a change.
  caster.currentAttribute.hp = 500;
  // What the setup itself sets in motion is over before the first snapshot and does not count as
  // the skill's effect.
  pass(0.1);

  // The entity looked at goes in as its index among the two, or -1, which keeps the snapshot plain
  // enough to compare as text.
  const state = () =>
    people.map(
      ({ currentAttribute, moveComponent, modelComponent, lookCompnent, buffComponent, statusComponent }) => [
        currentAttribute.hp,
        moveComponent.pos.toArray(),
        modelComponent.roleModelType,
        people.indexOf(lookCompnent.lookEntity),
        buffComponent.buffs.length,
        [
          statusComponent.stun,
          statusComponent.isHited,
          statusComponent.invincible,
          statusComponent.spasticity,
        ],
      ],
    );
  const before = JSON.stringify(state());
  const skill = new SkillInfo(row.ID);
  if (row.SkillType === SkillType.moment) SkillUtils.CastAtOnce(caster, skill);
  else cast(caster, skill);
  let hasEffect = false;
  const isQuiet = () => {
    const { bulletComponent, warnComponent, fxComponent, entityComponent } = battle;
    const made = [
      bulletComponent.bullets,
      warnComponent.casts,
      fxComponent.Fxes,
      caster.orderQueue.actionList,
    ];
    const doubles = entityComponent.players.filter((one) => one.isBunShin && one.currentAttribute.IsAlive);
    return [...made, ...people.map((one) => one.buffComponent.buffs), doubles].every(
      ({ length }) => length === 0,
    );
  };
  let seconds = 0;
  // Time passes before the first look, or a skill that has not begun yet could pass for one that
  // is over.
  do {
    pass(0.1);
    seconds += 0.1;
    // Once seen, an effect stays noted even if it wears off. More players than the two means that
    // the skill brought somebody in.
    hasEffect ||= JSON.stringify(state()) !== before || battle.entityComponent.players.length > people.length;
  } while (!isQuiet() && seconds < patience);
  pass(0.5);
  // One sum is enough: a NaN or an infinity in either part makes it not finite.
  const isSound = people.every((one) =>
    Number.isFinite(one.currentAttribute.hp + one.moveComponent.pos.lengthSq()),
  );
  const counters = people.flatMap(({ statusComponent: s }) => [
    s.stun,
    s.invincible,
    s.isHited,
    s.spasticity,
  ]);
  // Exactly 0 is asked for, so a counter that was lowered once too often fails as well.
  return { hasEffect, isSound, isOver: isQuiet(), isFree: counters.every((count) => count === 0) };
}

/** Cast by the poison circle, by the fire of the haunted house, and by ghosts in disguise. */
const special = ['25', '42000', '40005'];
/** How bosses come and fall strikes nobody. */
const isScene = ({ ID }: SkillConfig) => /_(comes|falls)$/.test(ID);
/**
 * Compared as text below, so the keys must keep the order in which tryOut returns them.
 */
const fine = { hasEffect: true, isSound: true, isOver: true, isFree: true };

test('everything that can be cast does something, leaves nothing behind and comes to an end', () => {
  const rows = ConfigData.skillConfigs.filter(
    (row) => row.CastType === CastType.ACTIVE && !special.includes(row.ID) && !isScene(row),
  );
  // Keeps the test from passing on an empty or badly filtered table.
  expect(rows.length).toBeGreaterThan(200);
  const faulty = rows.flatMap((row) => {
    // Within 80 percent of the range, but from 1.5 to 4 units: a range of 3 gives 2.4, one of 10
    // gives 4, one of 1 gives 1.5.
    const reach = row.Indicate === IndicateType.Self ? 1.5 : Math.min(row.IndicateRange * 0.8, 4);
    const seen = tryOut(row, Math.max(1.5, reach));
    return JSON.stringify(seen) === JSON.stringify(fine) ? [] : [{ skill: row.ID, ...seen }];
  });
  expect(faulty).toEqual([]);
});
