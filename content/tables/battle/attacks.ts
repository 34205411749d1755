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
  strike,
} from './parts';
import { nearest, type Spec, skill } from './skill';

const attack = (id: string, spec: Omit<Spec, 'slot'>) =>
  skill(id, { slot: 1, type: SkillType.normal, ...spec });

/** Seconds after a blow for which the chain goes on. */
const patience = 1.4;

/** Only a blow that lands is heard; a miss is nothing but wind. */
const struck = showStruck('Skill/hit');

/** One blow follows right upon the other: whoever presses during a blow has asked for the next one. */
const blow = (next: string, cast: number) =>
  ({ times: [0, cast, 0.016], rest: 0.01, next: [next, 0.04, patience] }) as const;
const sword = { aim: nearest(3), walk: 0.7 };
attack('1', {
  ...sword,
  ...blow('2', 0.45),
  reach: fan(3),
  motions: ['', 'Atk_1'],
  start: [show('slash_right', 'Warrior/swing')],
  hits: [[0.18, graze(0.42), struck]],
});
attack('2', {
  ...sword,
  ...blow('3', 0.45),
  shownAs: '1',
  reach: fan(3),
  motions: ['', 'Atk_2'],
  start: [show('slash_left', 'Warrior/swing')],
  hits: [[0.18, graze(0.42), struck]],
});
attack('3', {
  ...sword,
  ...blow('1', 0.53),
  shownAs: '1',
  reach: fan(3.4, 150),
  motions: ['', 'Atk_3'],
  start: [show('slash_heavy', 'Warrior/swing_heavy')],
  hits: [[0.28, strike(0.76), push(1), struck]],
});

/**
 * A shot is over as soon as it has left, and the pause comes after it: a skill that cuts an attack short takes back
 * what is still in the air. The next step is on offer only then, so that no press shortens the pause.
 */
const shot = (next: string, cast: number, rest: number) =>
  ({ times: [0, cast, 0], rest, next: [next, cast + 0.02, patience] }) as const;
const bow = { aim: nearest(5.2), walk: 0.5 };
attack('4', {
  ...bow,
  ...shot('5', 0.23, 0.21),
  motions: ['', 'Atk_1'],
  start: [show('Archer/shot')],
  hits: [[0.17, shoot('arrow', onTouch(graze(0.34), struck))]],
});
attack('5', {
  ...bow,
  ...shot('6', 0.23, 0.21),
  shownAs: '4',
  motions: ['', 'Atk_2'],
  start: [show('Archer/shot')],
  hits: [[0.17, shoot('arrow', onTouch(graze(0.34), struck))]],
});
attack('6', {
  ...bow,
  ...shot('4', 0.25, 0.21),
  shownAs: '4',
  motions: ['', 'Atk_4'],
  start: [show('Archer/shot_heavy')],
  hits: [[0.19, shootThrough('arrow_gold', onTouch(graze(0.52), struck))]],
});

const wand = { aim: nearest(4.8), walk: 0 };
attack('7', {
  ...wand,
  ...shot('8', 0.255, 0.215),
  motions: ['', 'Atk_1'],
  start: [show('Wizard/bolt')],
  hits: [[0.2, shoot('bolt', onTouch(graze(0.34), struck))]],
});
attack('8', {
  ...wand,
  ...shot('9', 0.255, 0.215),
  shownAs: '7',
  motions: ['', 'Atk_1'],
  start: [show('Wizard/bolt')],
  hits: [[0.2, shoot('bolt', onTouch(graze(0.34), struck))]],
});
attack('9', {
  ...wand,
  ...shot('7', 0.275, 0.205),
  shownAs: '7',
  motions: ['', 'Atk_2'],
  start: [show('Wizard/bolt_heavy')],
  hits: [
    [
      0.22,
      shoot('bolt_big', onTouch(graze(0.2), struck), atEnd(around(1.7), hurt(0.42)), bursts('burst_white')),
    ],
  ],
});
