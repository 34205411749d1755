import { beforeAll, expect, test, vi } from 'vitest';
import { loadTables } from '../../../data/fixtures';
import { SkillInfo } from '../../../data/stats/skill-info';
import { WeaponSlot } from '../entity/components/weapon-slot';
import { addHero, openFight } from '../skill/fixtures';
import { castSlotSkill } from './cast-slot-skill';

beforeAll(loadTables);

/** The steps that somebody strikes in six seconds who presses his attack again and again. */
function blowsOf(hero: number, secondsBetween: number): string {
  const { battle, pass } = openFight();
  const fighter = addHero(battle, 30, 30, hero);
  const first = (hero - 101) * 3 + 1;
  fighter.skillComponent.AddSkills([0, 1, 2].map((step) => new SkillInfo(String(first + step))));
  fighter.weaponComponent.initSkillSlot();
  const slot = fighter.weaponComponent.slot[0]!;
  let blows = '';
  // a blow begins with the pause that it costs
  vi.spyOn(slot, 'resetCd').mockImplementation((seconds) => {
    blows += Number(fighter.weaponComponent.CurrentSkillId) - first + 1;
    WeaponSlot.prototype.resetCd.call(slot, seconds);
  });
  const frames = Math.round(secondsBetween * 60);
  for (let frame = 0; frame < 360; frame++) {
    if (frame % frames === 0) castSlotSkill(fighter, slot);
    pass(1 / 60);
  }
  return blows;
}

test.each([
  ['warrior', 101],
  ['archer', 102],
  ['wizard', 103],
])('each press of a %s strikes, and after the third blow comes the first', (_, hero) => {
  expect(blowsOf(hero, 0.5)).toBe('123123123123');
  expect(blowsOf(hero, 0.6)).toBe('1231231231');
  expect(blowsOf(hero, 1 / 60)).toMatch(/^(123){4,5}1?2?$/);
});
