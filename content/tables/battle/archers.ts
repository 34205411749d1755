/**
 * Archers keep away: first an aimed shot, then something that holds a place or a pursuer, then a way out or a
 * finish. They hit one enemy hard and walk while shooting.
 */
import {
  after,
  aimed,
  around,
  bursts,
  dash,
  each,
  fan,
  flinch,
  gain,
  haunt,
  healOverTime,
  hurt,
  invincible,
  onTouch,
  place,
  push,
  rain,
  shoot,
  shootThrough,
  show,
  showStruck,
  slow,
  strike,
  stun,
} from './parts';
import { careerSkills, nearest, oneself, repeated } from './skill';

const bowShot = { walk: 0.5, times: [0.1, 0.4, 0.05] as const };
const aimedShot = careerSkills({ slot: 2, aim: nearest(5.4), motions: ['', 'Atk_1'], ...bowShot });
const hold = careerSkills({ slot: 3, aim: nearest(5.2), motions: ['', 'Atk_2'], ...bowShot });
const last = careerSkills({ slot: 4, aim: nearest(5.2), motions: ['', 'Atk_3'], ...bowShot });

// 102, the elf: the book of archery, page one

aimedShot('30201', {
  worth: 1.5,
  rest: 6,
  start: [show('charge_up', 'Archer/shot_heavy')],
  hits: [[0.2, shootThrough('arrow_gold', onTouch(strike(1.5)))]],
});
hold('30202', {
  worth: 1.8,
  rest: 11,
  motions: ['', 'Atk_4'],
  start: [show('Archer/rain')],
  reach: aimed(),
  hits: [[0.2, place('arrow_rain', each(0.4, around(2.5), hurt(0.3), slow(25, 1)))]],
});
last('30203', {
  worth: 0.6,
  rest: 13,
  aim: oneself,
  times: [0, 0.3, 0],
  start: [show('dash_dust', 'Archer/step')],
  hits: [[0.01, place('bramble', each(0.5, around(2.4), hurt(0.2), slow(50, 1))), dash(-6), invincible(0.4)]],
});

// 105, the pink cat: quick claws, never quite where you strike

aimedShot('30501', {
  worth: 1.5,
  rest: 6,
  times: [0.05, 0.6, 0.05],
  start: [show('Archer/shot')],
  hits: repeated([0.15, 0.3, 0.45], shoot('arrow_claw', onTouch(strike(0.5)))),
});
hold('30502', {
  worth: 1.6,
  rest: 11,
  start: [show('Archer/trap')],
  reach: aimed(),
  hits: [[0.2, slow(35, 1), haunt('yarn', each(0.5, around(1.6), hurt(0.2), slow(35, 1)))]],
});
last('30503', {
  rest: 15,
  aim: oneself,
  times: [0, 0.2, 0],
  hits: [[0.05, gain({ dodge: 70, moveSpeedRate: 30 }, 3, 'jizou'), show('Skill/yisu')]],
});

// 108, the scout: friend of the wind

aimedShot('30801', {
  worth: 1.2,
  rest: 7,
  start: [show('Archer/shot_heavy')],
  hits: [[0.2, shootThrough('feather', onTouch(strike(1.2), push(1.5)))]],
});
hold('30802', {
  worth: 0.8,
  rest: 10,
  aim: nearest(5.2),
  reach: fan(5, 120),
  start: [show('cone_wind', 'Archer/step')],
  hits: [[0.15, hurt(0.8), flinch(0.2), push(4), slow(30, 2)]],
});
last('30803', {
  rest: 16,
  aim: oneself,
  times: [0, 0.25, 0],
  hits: [[0.05, gain({ attackSpeedRate: 50, moveSpeedRate: 30 }, 5, 'jizou'), show('Skill/yisu')]],
});

// 111, the white fox: tricks and blue flames

aimedShot('31101', {
  worth: 2.5,
  rest: 7,
  start: [show('Wizard/fire')],
  reach: aimed(),
  hits: [[0.2, slow(40, 2), haunt('fox_fire', each(0.4, around(1.5), hurt(0.25)))]],
});
hold('31102', {
  worth: 1,
  rest: 13,
  aim: nearest(5.4),
  start: [show('Wizard/bell')],
  hits: [[0.15, hurt(1), stun(1.5, 'charmed')]],
});
last('31103', {
  worth: 0.35,
  rest: 16,
  reach: aimed(2.5),
  times: [0.1, 1.1, 0.05],
  start: [show('charge_up', 'Wizard/fire')],
  hits: [
    [0.05, slow(60, 2)],
    ...repeated(
      [0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9],
      rain('meteor', after(0.9, around(1.8), hurt(0.35)), bursts('burst_fire')),
    ),
  ],
});

// 114, the ranger: herbs, thorns and patience

aimedShot('31401', {
  worth: 1.9,
  rest: 7,
  start: [show('Archer/shot')],
  hits: [
    [
      0.2,
      place('poison_field', each(0.5, around(2.2), hurt(0.25))),
      shoot('arrow_poison', onTouch(strike(0.4))),
    ],
  ],
});
hold('31402', {
  worth: 1.2,
  rest: 11,
  start: [show('Archer/trap')],
  reach: aimed(),
  hits: [[0.2, slow(60, 1), place('bramble', each(0.5, around(2.4), hurt(0.2), slow(60, 1)))]],
});
last('31403', {
  rest: 18,
  aim: oneself,
  hits: [[0.1, healOverTime(0.15, 5), gain({ skillDamageReduce: -25 }, 5, 'guard'), show('Skill/cure')]],
});

// 117, the night elf: strikes from where nobody looks

aimedShot('31701', {
  worth: 1.7,
  rest: 7,
  start: [show('charge_up', 'Archer/shot_heavy')],
  hits: [[0.22, shootThrough('arrow_shadow', onTouch(strike(1.7), showStruck('burst_dark')))]],
});
hold('31702', {
  rest: 12,
  aim: oneself,
  times: [0, 0.25, 0],
  start: [show('blink', 'Archer/step')],
  hits: [[0.01, dash(7), invincible(0.4), gain({ critical: 50 }, 5, 'gongjibuff')]],
});
last('31703', {
  worth: 0.5,
  rest: 16,
  reach: aimed(2.5),
  times: [0.1, 1, 0.05],
  start: [show('charge_up', 'Wizard/bell')],
  hits: [
    [0.05, slow(60, 2)],
    ...repeated(
      [0.1, 0.25, 0.4, 0.55, 0.7, 0.85],
      rain('moon_blade', after(0.9, around(1.6), hurt(0.5)), bursts('burst_dark')),
    ),
  ],
});
