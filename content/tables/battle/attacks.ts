/**
 * The normal attacks, which come with the weapon. Swords cut all in front while running, bows reach far and hit
 * one, wands stand still and splash. The third step of each chain is the reward for keeping at it.
 */
import { SkillType } from '../../../src/data/config/skill-codes';
import {
  around,
  atEnd,
  bursts,
  fan,
  graze,
  hurt,
  onTouch,
  push,
  shoot,
  shootThrough,
  show,
  showStruck,
  showThere,
  soundAtStruck,
  strike,
} from './parts';
import { nearest, type Spec, skill } from './skill';

const attack = (id: string, spec: Omit<Spec, 'slot'>) =>
  skill(id, { slot: 1, type: SkillType.normal, ...spec });

/** Seconds after a blow for which the chain goes on. */
const patience = 1.4;

/** Only a blow that lands is heard; a miss is nothing but wind. */
const landed = soundAtStruck('Skill/hit');
const struck = showStruck('Skill/hit');

/**
 * A blow outlasts the pause of its button, so that the press that comes meanwhile is the next blow: whoever taps fast
 * strikes as often as whoever taps slowly. It holds two strikes, or a great one.
 */
const blow = (next: string) =>
  ({ times: [0, 0.784, 0.016], rest: 0.01, next: [next, 0.04, patience] }) as const;
const sword = { aim: nearest(3), walk: 0.7 };
attack('1', {
  ...sword,
  ...blow('2'),
  reach: fan(3),
  motions: ['', 'Atk_5'],
  hits: [
    [0.07, show('slash_right', 'Warrior/swing')],
    [0.17, graze(0.42), landed],
    [0.47, show('slash_left', 'Warrior/swing')],
    [0.57, graze(0.42), landed],
  ],
});
attack('2', {
  ...sword,
  ...blow('3'),
  shownAs: '1',
  reach: fan(3),
  motions: ['', 'Atk_6'],
  hits: [
    [0.07, show('slash_right', 'Warrior/swing')],
    [0.17, graze(0.42), landed],
    [0.47, show('slash_right', 'Warrior/swing')],
    [0.57, graze(0.42), landed],
  ],
});
attack('3', {
  ...sword,
  ...blow('1'),
  shownAs: '1',
  reach: fan(3.4, 150),
  motions: ['', 'Atk_3'],
  hits: [
    [0.15, show('Warrior/swing_heavy')],
    [0.25, show('slash_heavy')],
    [0.35, strike(0.95), push(1), landed],
  ],
});

/** Shots are fast, as a skill that cuts an attack short takes back what is still in the air. */
const arrow = shoot('arrow', onTouch(graze(0.35), struck));
const arrows = [
  [0.16, arrow],
  [0.4, showThere('Archer/shot')],
  [0.56, arrow],
] as const;
const bow = { aim: nearest(5.2), walk: 0.7 };
attack('4', {
  ...bow,
  ...blow('5'),
  motions: ['', 'Atk_5'],
  start: [show('Archer/shot')],
  hits: arrows,
});
attack('5', {
  ...bow,
  ...blow('6'),
  shownAs: '4',
  motions: ['', 'Atk_6'],
  start: [show('Archer/shot')],
  hits: arrows,
});
attack('6', {
  ...bow,
  ...blow('4'),
  shownAs: '4',
  motions: ['', 'Atk_7'],
  hits: [
    [0.1, showThere('Archer/shot_heavy')],
    [0.3, shootThrough('arrow_gold', onTouch(graze(0.78), struck))],
  ],
});

const bolt = shoot('bolt', onTouch(graze(0.35), struck));
const bolts = [
  [0.17, bolt],
  [0.4, showThere('Wizard/bolt')],
  [0.57, bolt],
] as const;
const wand = { aim: nearest(4.8), walk: 0.3 };
attack('7', {
  ...wand,
  ...blow('8'),
  motions: ['', 'Atk_5'],
  start: [show('Wizard/bolt')],
  hits: bolts,
});
attack('8', {
  ...wand,
  ...blow('9'),
  shownAs: '7',
  motions: ['', 'Atk_5'],
  start: [show('Wizard/bolt')],
  hits: bolts,
});
attack('9', {
  ...wand,
  ...blow('7'),
  shownAs: '7',
  motions: ['', 'Atk_7'],
  hits: [
    [0.18, showThere('Wizard/bolt_heavy')],
    [
      0.39,
      shoot('bolt_big', onTouch(graze(0.3), struck), atEnd(around(1.7), hurt(0.52)), bursts('burst_white')),
    ],
  ],
});
