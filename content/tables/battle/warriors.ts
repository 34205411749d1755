/**
 * Warriors get close: first a skill to reach somebody, then one that turns among enemies while running, then a
 * great blow. Computer players cast the second and third only when somebody stands beside them.
 */
import {
  aimed,
  around,
  band,
  dash,
  each,
  fan,
  flinch,
  gain,
  heal,
  hurt,
  invincible,
  onTouch,
  place,
  push,
  ride,
  shoot,
  shootThrough,
  show,
  showStruck,
  slow,
  steadfast,
  strike,
  stun,
  weaken,
} from './parts';
import { ahead, careerSkills, nearest, oneself, repeated } from './skill';

/**
 * Each call writes four skill rows while the module loads: for 30401 these are 30401 itself, the
 * mighty 304011, the swift 304012, and 304011_304012 for both together. No other skill may take
 * one of these ids, or `add` throws a Fault.
 */
const reach = careerSkills({ slot: 2 });
/**
 * Aiming at oneself is only the default: what a single skill says wins over it, as 30702 does with
 * nearest(3).
 */
const whirl = careerSkills({ slot: 3, aim: oneself });
/**
 * Two of these do no damage, 30703 and 31303. They leave out `worth`, and their SkillValue becomes
 * 0.
 */
const blow = careerSkills({ slot: 4 });

// 101, the hot-headed boy: honest sword work

reach('30401', {
  worth: 1.2,
  rest: 6,
  aim: nearest(8),
  times: [0.12, 0.45, 0.1],
  motions: ['', 'Atk_1'],
  walk: 0.4,
  start: [show('slash_heavy', 'Warrior/swing_heavy')],
  hits: [[0.18, shootThrough('sword_wave', onTouch(strike(1.2)))]],
});
// Nothing derives `worth` from the hits, so both change together: four strikes of 0.4 make 1.6.
// The last one, at 1.05, has to stay within the cast of 1.2.
whirl('30402', {
  worth: 1.6,
  rest: 9,
  reach: around(2.6),
  times: [0.05, 1.2, 0.05],
  motions: ['', 'Atk_4'],
  walk: 0.9,
  start: [show('whirl_blue', 'Warrior/whirl')],
  hits: repeated([0.15, 0.45, 0.75, 1.05], strike(0.4)),
});
// All of it lands at one moment, so `worth` is the single hurt(1.7). The mighty upgrade raises
// that to 1.7 * 1.4 = 2.38.
blow('30103', {
  worth: 1.7,
  rest: 15,
  aim: nearest(3.5),
  reach: around(3.4),
  times: [0.25, 0.6, 0.15],
  motions: ['', 'Atk_3'],
  held: true,
  hits: [[0.25, hurt(1.7), stun(1.2), show('quake', 'Warrior/stomp')]],
});

// 104, the valkyrie: light and feathers, keeps herself safe

reach('30101', {
  worth: 1.2,
  rest: 7,
  aim: nearest(7),
  reach: band(7.5, 1.3),
  times: [0.12, 0.4, 0.05],
  motions: ['', 'Atk_1'],
  start: [show('dash_dust', 'Warrior/dash')],
  hits: [
    [0.02, strike(1.2), slow(30, 1)],
    [0.06, dash(7), steadfast(0.5)],
  ],
});
// The guard stands in `start` and so is up from the wind-up on, before the first of the three
// strikes.
whirl('30102', {
  worth: 1.2,
  rest: 10,
  reach: around(2.8),
  times: [0.05, 1, 0.05],
  motions: ['', 'Atk_4'],
  walk: 1,
  start: [show('whirl_wing', 'Warrior/whirl'), gain({ guard: 50 }, 3, 'guard')],
  hits: repeated([0.2, 0.5, 0.8], strike(0.4)),
});
// Invincibility begins with the wind-up, and its 1 equals wind-up plus cast, 0.2 + 0.8. Whoever
// lengthens either should raise it too. The two blows of 0.8 add up to the 1.6.
blow('30403', {
  worth: 1.6,
  rest: 16,
  aim: oneself,
  reach: around(3.6),
  times: [0.2, 0.8, 0.1],
  motions: ['', 'Atk_3'],
  held: true,
  start: [invincible(1)],
  hits: [
    [0.3, hurt(0.8), show('quake_light', 'Warrior/stomp')],
    [0.6, hurt(0.8), flinch(0.3)],
  ],
});

// 107, the wandering swordsman: one cut, then the next

reach('30701', {
  worth: 1.5,
  rest: 8,
  aim: nearest(8),
  reach: band(8.5, 1.2),
  times: [0.3, 0.35, 0.1],
  motions: ['', 'Atk_1'],
  start: [show('Warrior/dash')],
  hits: [
    [0.02, hurt(1.5), slow(30, 1.5), show('slash_crimson', 'blink')],
    [0.06, dash(8), invincible(0.3)],
  ],
});
// The strikes grow, 0.4 + 0.5 + 0.7 = 1.6, and share one fan. The first slash is shown by `start`,
// the other two by their own hits, so moving the first strike does not move its slash.
whirl('30702', {
  worth: 1.6,
  rest: 9,
  aim: nearest(3),
  reach: fan(3, 200),
  times: [0.05, 0.9, 0.05],
  motions: ['', 'Atk_2'],
  walk: 0.8,
  start: [show('slash_crimson', 'Warrior/swing')],
  hits: [
    [0.15, strike(0.4)],
    [0.42, strike(0.5), show('slash_left', 'Warrior/swing')],
    [0.7, strike(0.7), push(1.5), show('slash_heavy', 'Warrior/swing_heavy')],
  ],
});
// It strikes nobody, so it names no reach and SearchRule stays empty.
blow('30703', {
  rest: 17,
  aim: oneself,
  times: [0.1, 0.4, 0],
  motions: ['', 'Save'],
  hits: [[0.1, gain({ critical: 40, lifeSteal: 15 }, 6, 'gongjibuff'), show('Warrior/rage')]],
});

// 110, the panda: round, heavy and hard to stop

reach('31001', {
  worth: 1.1,
  rest: 8,
  aim: ahead(4),
  times: [0.15, 0.7, 0.05],
  motions: ['', 'Atk_4'],
  start: [show('dash_dust', 'Warrior/dash'), steadfast(0.9)],
  hits: [[0.02, dash(9), ride('roll', onTouch(hurt(1.1), flinch(0.3), push(1.2)))]],
});
// Strike and slow are the same at all three moments, so their rows are written once and named
// three times. Damage is 3 * 0.45 = 1.35.
whirl('31002', {
  worth: 1.35,
  rest: 10,
  reach: around(2.9),
  times: [0.05, 1, 0.05],
  motions: ['', 'Atk_4'],
  walk: 0.7,
  start: [show('whirl_leaf', 'Warrior/whirl')],
  hits: repeated([0.2, 0.5, 0.8], strike(0.45), slow(40, 2)),
});
// `worth` counts only hurt(1.5); the healing beside it is no part of that number.
blow('31003', {
  worth: 1.5,
  rest: 15,
  aim: nearest(3.5),
  reach: around(3.2),
  times: [0.3, 0.7, 0.2],
  motions: ['', 'Atk_3'],
  held: true,
  hits: [[0.28, hurt(1.5), flinch(0.4), push(1.5), heal(0.15), show('quake', 'Warrior/stomp')]],
});

// 113, the knight: stands where others run

reach('31301', {
  worth: 0.9,
  rest: 10,
  aim: nearest(8),
  times: [0.12, 0.4, 0.1],
  motions: ['', 'Atk_1'],
  start: [show('Warrior/swing')],
  hits: [[0.17, shoot('shield', onTouch(hurt(0.9), stun(1), showStruck('zhenhan', 'Skill/stun')))]],
});
// Written out instead of using `repeated`, because only the last strike pushes. The damage is
// still 3 * 0.45 = 1.35.
whirl('31302', {
  worth: 1.35,
  rest: 10,
  reach: around(2.6),
  times: [0.05, 1, 0.05],
  motions: ['', 'Atk_4'],
  walk: 0.8,
  start: [show('whirl_blue', 'Warrior/whirl')],
  hits: [
    [0.2, strike(0.45)],
    [0.5, strike(0.45)],
    [0.8, strike(0.45), push(2.5)],
  ],
});
// The value is negative because this stat changes the damage taken: below zero means less. Both
// states carry the same 6, so change them together. The swift upgrade cuts the rest from 22 to
// 14.3 seconds.
blow('31303', {
  rest: 22,
  aim: oneself,
  times: [0.1, 0.35, 0],
  motions: ['', 'Save'],
  hits: [[0.1, gain({ skillDamageReduce: -45 }, 6, 'guard'), steadfast(6), show('Warrior/rage')]],
});

// 116, the flame dancer: burns everything, himself a little less

reach('31601', {
  worth: 0.7,
  rest: 8,
  aim: ahead(0),
  reach: aimed(),
  times: [0.1, 0.6, 0.05],
  motions: ['', 'Atk_4'],
  start: [show('dash_dust', 'Wizard/fire')],
  hits: [
    [0.01, dash(8)],
    ...repeated([0.05, 0.25, 0.45], place('fire_field', each(0.5, around(1.8), hurt(0.35)))),
  ],
});
// Five strikes of 0.45 make 2.25. The last comes at 1.2, which fits only because this cast takes
// 1.4.
whirl('31602', {
  worth: 2.25,
  rest: 10,
  reach: around(2.8),
  times: [0.05, 1.4, 0.05],
  motions: ['', 'Atk_4'],
  walk: 0.9,
  start: [show('whirl_fire', 'Wizard/fire')],
  hits: repeated([0.2, 0.45, 0.7, 0.95, 1.2], strike(0.45)),
});
// The gain stands among the hits and not in `start`, so it comes with the blow, 0.25 seconds into
// the cast, and not with the wind-up.
blow('31603', {
  worth: 2.52,
  rest: 16,
  aim: nearest(3.5),
  reach: around(3.5),
  times: [0.25, 0.6, 0.1],
  motions: ['', 'Atk_3'],
  held: true,
  hits: [
    [
      0.25,
      hurt(1.8),
      weaken(25, 3),
      show('quake_fire', 'Warrior/stomp'),
      gain({ attackRate: 40, moveSpeedRate: 25 }, 5, 'gongjibuff'),
    ],
  ],
});
