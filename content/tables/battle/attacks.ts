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

const attack = (id: string, next: string, spec: Omit<Spec, 'slot'>) =>
  skill(id, {
    slot: 1,
    type: SkillType.normal,
    rest: 0.1,
    ...(next && { next: [next, 0.15, 1.4] }),
    ...spec,
  });

/** Only a blow that lands is heard; a miss is nothing but wind. */
const struck = showStruck('Skill/hit');

const sword = { aim: nearest(3), walk: 0.7 };
attack('1', '2', {
  ...sword,
  reach: fan(3),
  times: [0, 0.42, 0.05],
  motions: ['', 'Atk_1'],
  start: [show('slash_right', 'Warrior/swing')],
  hits: [[0.18, strike(0.42), struck]],
});
attack('2', '3', {
  ...sword,
  shownAs: '1',
  reach: fan(3),
  times: [0, 0.42, 0.05],
  motions: ['', 'Atk_2'],
  start: [show('slash_left', 'Warrior/swing')],
  hits: [[0.18, strike(0.42), struck]],
});
attack('3', '', {
  ...sword,
  shownAs: '1',
  reach: fan(3.4, 150),
  times: [0, 0.62, 0.1],
  motions: ['', 'Atk_3'],
  start: [show('slash_heavy', 'Warrior/swing_heavy')],
  hits: [[0.3, strike(0.8), push(1), struck]],
});

const bow = { aim: nearest(9), walk: 0.6, times: [0, 0.4, 0.06] as const };
attack('4', '5', {
  ...bow,
  motions: ['', 'Atk_1'],
  start: [show('Archer/shot')],
  hits: [[0.17, shoot('arrow', onTouch(strike(0.3), struck))]],
});
attack('5', '6', {
  ...bow,
  shownAs: '4',
  motions: ['', 'Atk_2'],
  start: [show('Archer/shot')],
  hits: [[0.17, shoot('arrow', onTouch(strike(0.3), struck))]],
});
attack('6', '', {
  ...bow,
  shownAs: '4',
  motions: ['', 'Atk_4'],
  start: [show('Archer/shot_heavy')],
  hits: [[0.19, shootThrough('arrow_gold', onTouch(strike(0.46), struck))]],
});

const wand = { aim: nearest(7.5), walk: 0, times: [0, 0.46, 0.08] as const };
attack('7', '8', {
  ...wand,
  motions: ['', 'Atk_1'],
  start: [show('Wizard/bolt')],
  hits: [[0.2, shoot('bolt', onTouch(strike(0.34), struck))]],
});
attack('8', '9', {
  ...wand,
  shownAs: '7',
  motions: ['', 'Atk_1'],
  start: [show('Wizard/bolt')],
  hits: [[0.2, shoot('bolt', onTouch(strike(0.34), struck))]],
});
attack('9', '', {
  ...wand,
  shownAs: '7',
  motions: ['', 'Atk_2'],
  start: [show('Wizard/bolt_heavy')],
  hits: [
    [
      0.22,
      shoot('bolt_big', onTouch(strike(0.2), struck), atEnd(around(1.7), hurt(0.42)), bursts('burst_white')),
    ],
  ],
});
