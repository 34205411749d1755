import { beforeAll, expect, test, vi } from 'vitest';
import { loadTables } from '../../../data/fixtures';
import { SkillInfo } from '../../../data/stats/skill-info';
import { WeaponSlot } from '../entity/components/weapon-slot';
import { addHero, openFight } from '../skill/fixtures';
import { castSlotSkill } from './cast-slot-skill';

beforeAll(loadTables);

/** Frames for which the attack's button pauses after each tap that it takes. */
const pause = 30;

/** The steps that somebody strikes in twelve seconds who taps his attack again and again. */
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
  let ready = 0;
  for (let frame = 0; frame < 720; frame++) {
    if (frame % frames === 0 && frame >= ready) {
      castSlotSkill(fighter, slot);
      ready = frame + pause;
    }
    pass(1 / 60);
  }
  return blows;
}

test.each([
  ['warrior', 101],
  ['archer', 102],
  ['wizard', 103],
])(
  'a %s strikes as often by fast taps as by slow ones, and after the third blow comes the first',
  (_, hero) => {
    const counts = [0.2, 0.3, 0.4, 0.5].map((seconds) => {
      const blows = blowsOf(hero, seconds);
      expect('123'.repeat(10).startsWith(blows)).toBe(true);
      return blows.length;
    });
    expect(Math.min(...counts)).toBeGreaterThan(0.9 * Math.max(...counts));
  },
);

test.each([
  ['lands', 1.5, ['Warrior/swing', 'Skill/hit']],
  ['meets nobody', 20, ['Warrior/swing']],
])("a warrior's blow that %s is heard to do so", (_, distance, expected) => {
  const { battle, pass } = openFight();
  const fighter = addHero(battle, 30, 30, 101);
  const enemy = addHero(battle, 30, 30 + distance, 102);
  const heard = new Set<string>();
  for (const { soundComponent } of [fighter, enemy])
    vi.spyOn(soundComponent, 'play').mockImplementation((sound) => void heard.add(sound));
  fighter.skillComponent.AddSkills([new SkillInfo('1')]);
  fighter.weaponComponent.initSkillSlot();
  castSlotSkill(fighter, fighter.weaponComponent.slot[0]!);
  for (let frame = 0; frame < 48; frame++) pass(1 / 60);
  expect([...heard]).toEqual(expected);
});
