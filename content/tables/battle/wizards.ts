/**
 * Wizards own the ground: first a spell that splashes, then one that holds a place, then a great one worth
 * standing still for. They are fragile and stand while casting.
 */
import {
  after,
  aimed,
  around,
  atEnd,
  band,
  bursts,
  each,
  flinch,
  gain,
  hasten,
  haunt,
  heal,
  hurt,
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
  weaken,
} from './parts';
import { careerSkills, nearest, oneself, repeated } from './skill';

/**
 * A spell may replace any of these, but only whole: 31801 repeats the wind-up of 0.12 to change
 * the other two times. `as const` keeps `times` and `motions` tuples, as Spec demands; plain
 * arrays would not fit.
 */
const cast = { held: true, times: [0.12, 0.5, 0.1] as const, motions: ['', 'Atk_2'] as const };
const splash = careerSkills({ slot: 2, aim: nearest(5), ...cast });
/**
 * `motions` has to follow the spread, or Atk_2 from `cast` would win.
 */
const ground = careerSkills({ slot: 3, aim: nearest(5), ...cast, motions: ['', 'Atk_4'] });
/**
 * 30603, 30903 and 31203 give no times of their own, so their hits must come within the shared
 * cast of 0.5.
 */
const great = careerSkills({ slot: 4, aim: nearest(5), ...cast, motions: ['', 'Atk_3'] });

// 103, the little witch: fire first, questions later

splash('30301', {
  worth: 1.4,
  rest: 6,
  start: [show('Wizard/fire')],
  hits: [
    [
      0.22,
      shoot(
        'fireball',
        onTouch(flinch(0.1), showStruck('Skill/explode')),
        atEnd(around(2), hurt(1.4)),
        bursts('huoqiu_bao_yellow'),
      ),
    ],
  ],
});
// The 1.75 stands for five beats of 0.35. How many beats there are is not written here, so check
// `worth` when changing the interval of 0.4.
ground('30302', {
  worth: 1.75,
  rest: 10,
  start: [show('Wizard/thunder')],
  reach: aimed(),
  hits: [[0.2, place('thunder_ring', each(0.4, around(2.6), hurt(0.35), flinch(0.1)))]],
});
// Here `worth` is a single meteor's 0.45, not the sum of the seven. The slow is a hit of its own,
// ahead of the first meteor.
great('30303', {
  worth: 0.45,
  rest: 16,
  reach: aimed(3),
  times: [0.2, 1.2, 0.1],
  start: [show('charge_up', 'Wizard/fire')],
  hits: [
    [0.05, slow(60, 2)],
    ...repeated(
      [0.1, 0.25, 0.4, 0.55, 0.7, 0.85, 1],
      rain('meteor', after(0.9, around(1.8), hurt(0.45)), bursts('burst_fire')),
    ),
  ],
});

// 106, the ice princess: nobody runs on her floor

splash('30601', {
  worth: 1.2,
  rest: 6,
  start: [show('Wizard/ice')],
  hits: [[0.22, shootThrough('ice_lance', onTouch(strike(1.2), slow(50, 2), showStruck('burst_ice')))]],
});
// Strikes around the caster, so it replaces the shared nearest(5) but keeps the shared times and
// motion.
ground('30602', {
  worth: 1.3,
  rest: 12,
  aim: oneself,
  reach: around(4.2),
  start: [show('nova_ice', 'Wizard/ice')],
  hits: [[0.15, hurt(1.3), stun(1.4, 'frozen')]],
});
// Six beats of 0.4 make the 2.4. Damage and slow belong to the field and search its own circle of
// 3, while `reach` serves the placing.
great('30603', {
  worth: 2.4,
  rest: 16,
  start: [show('charge_up', 'Wizard/ice')],
  reach: aimed(),
  hits: [[0.25, place('ice_field', each(0.5, around(3), hurt(0.4), slow(60, 1)))]],
});

// 109, the mushroom child: everything is soft, everything stings

splash('30901', {
  worth: 1.2,
  rest: 7,
  start: [show('Skill/spore')],
  hits: [
    [
      0.22,
      shoot(
        'spore_ball',
        onTouch(flinch(0.1)),
        atEnd(around(2.2), hurt(1.2), weaken(30, 3)),
        bursts('burst_spore'),
      ),
    ],
  ],
});
// Aimed at oneself like 30602, with all three parts landing at 0.12 on whoever `reach` finds.
ground('30902', {
  worth: 1.7,
  rest: 9,
  aim: oneself,
  reach: around(4.4),
  start: [show('nova_spore', 'Skill/spore')],
  hits: [[0.12, hurt(1.7), flinch(0.5), push(4.5)]],
});
// It has no `start`: sight and sound come with the hit at 0.15. The healing is not counted in
// `worth`, which is hurt(2) alone.
great('30903', {
  worth: 2,
  rest: 15,
  aim: oneself,
  reach: around(4),
  hits: [[0.15, heal(0.25), hurt(2), flinch(0.3), show('nova_heal', 'Skill/cure')]],
});

// 112, the exorcist: paper, ink and patience

splash('31201', {
  worth: 1.3,
  rest: 7,
  start: [show('Wizard/bolt')],
  hits: [[0.2, shoot('talisman', onTouch(strike(1.3), stun(1)))]],
});
// The slow comes at once, the damage only through `after`. Its second number and the delay are
// both 1, so change them together. The swift upgrade rests 7.8 seconds instead of 12.
ground('31202', {
  worth: 1.7,
  rest: 12,
  start: [show('Wizard/bell')],
  reach: aimed(),
  hits: [
    [
      0.2,
      slow(60, 1),
      place('charm_ring', after(1, around(2.8), hurt(1.7), stun(1.2)), bursts('burst_bolt')),
    ],
  ],
});
// The 1.6 stands for eight beats of 0.2 by the spirit. The caster's own protection is in `start`,
// so he has it from the wind-up on.
great('31203', {
  worth: 1.6,
  rest: 17,
  start: [gain({ skillDamageReduce: -50 }, 5, 'guard'), show('Skill/buff')],
  reach: aimed(),
  hits: [[0.2, slow(40, 2), haunt('spirit', each(0.5, around(1.8), hurt(0.2)))]],
});

// 115, the fire sage: a temper like a stove

splash('31501', {
  worth: 2.1,
  rest: 7,
  aim: nearest(5),
  reach: band(6, 1.2),
  times: [0.12, 0.9, 0.1],
  start: [show('cone_fire', 'Wizard/fire')],
  hits: repeated([0.2, 0.45, 0.7], strike(0.7)),
});
// With no times given, the shared cast of 0.5 holds, and the hit at 0.15 lies well inside it.
ground('31502', {
  worth: 1.8,
  rest: 10,
  aim: oneself,
  reach: around(4.2),
  start: [show('nova_fire', 'Wizard/fire')],
  hits: [[0.15, hurt(1.8), flinch(0.2), push(4)]],
});
// The touch only makes flinch; all damage comes once, from the circle at the end, so `worth` is
// 2.4 and not more. That circle is given to `atEnd`, which is why the skill names no `reach`.
great('31503', {
  worth: 2.4,
  rest: 15,
  times: [0.3, 0.6, 0.15],
  start: [show('charge_up', 'Wizard/fire')],
  hits: [
    [
      0.25,
      shoot(
        'phoenix',
        onTouch(flinch(0.3), showStruck('Skill/explode')),
        atEnd(around(2.6), hurt(2.4)),
        bursts('burst_fire'),
      ),
    ],
  ],
});

// 118, the moon rabbit: borrowed time

splash('31801', {
  worth: 2,
  rest: 6,
  times: [0.12, 0.6, 0.05],
  start: [show('Wizard/bolt')],
  hits: repeated(
    [0.18, 0.38],
    shoot('star', onTouch(flinch(0.1)), atEnd(around(1.8), hurt(1)), bursts('burst_star')),
  ),
});
// The other two spells of this hero are named by id, so renumbering them means changing this line
// too. 31803 is written only after this one.
ground('31802', {
  worth: 2,
  rest: 11,
  aim: oneself,
  reach: around(4.6),
  start: [show('nova_moon', 'Wizard/bell')],
  hits: [[0.12, hurt(2), slow(60, 2), hasten(5, '31801', '31803')]],
});
// As with 30303, `worth` is one star's 0.6 and not that of all eight. The last star, at 1.15,
// needs the longer cast of 1.4.
great('31803', {
  worth: 0.6,
  rest: 17,
  reach: aimed(3),
  times: [0.2, 1.4, 0.1],
  start: [show('charge_up', 'Wizard/bell')],
  hits: [
    [0.05, slow(60, 2)],
    ...repeated(
      [0.1, 0.25, 0.4, 0.55, 0.7, 0.85, 1, 1.15],
      rain('moon_star', after(0.9, around(1.6), hurt(0.6)), bursts('burst_star')),
    ),
  ],
});
