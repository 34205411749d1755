/**
 * Hide-and-seek. A mini hides as a prop, watches the king, sends out doubles or vanishes; the king strikes,
 * chains, hooks and looks through disguises. He strikes where he looks and never by aim: that would tell him
 * which chair is a ghost.
 */
import { EffectType, EffectValueType, SkillType, TargetType } from '../../../src/data/config/skill-codes';
import {
  around,
  fan,
  flinch,
  fullBlow,
  gain,
  hurt,
  onTouch,
  type Part,
  show,
  showStruck,
  slow,
  stun,
} from './parts';
import { shotId } from './shots';
import { ahead, oneself, type Spec, skill } from './skill';

/**
 * '1' puts the target into its disguise, '0' takes it out.
 */
const look = (target: number, prop: boolean): Part => ({
  Type: EffectType.Model_Change,
  Target: target,
  Param: prop ? '1' : '0',
});
/**
 * Claws, hook and eye share this; the seal goes without it.
 */
const reveal = look(TargetType.ENEMY, false);
/**
 * Wraps parts in a buff on the caster, so that they end by themselves after `lasts` seconds.
 */
const during = (lasts: number, ...does: Part[]): Part => ({
  Type: EffectType.Add_Buff,
  Target: TargetType.SELF,
  buffs: [{ does, lasts }],
});

/**
 * The spec is spread last, so a skill can replace the motions, while the type keeps aim and times
 * the same for all minis.
 */
const mini = (id: string, spec: Omit<Spec, 'aim' | 'times'>) =>
  skill(id, { aim: oneself, times: [0, 0.3, 0], motions: ['', 'Atk_4'], original: id, ...spec });

// Goes on to 40005 in the same slot, which undoes the disguise: one button both hides and shows
// him.
mini('40001', {
  slot: 1,
  rest: 1,
  next: ['40005', 0.4, 9999],
  hits: [[0.05, look(TargetType.SELF, true), show('disguise', 'ghost_king/disguise')]],
});
// who looks back isn't scared
const fearless: Part = { Type: EffectType.ImmuneStun, Target: TargetType.SELF };
// Both buffs last six seconds, so his protection from stuns ends together with his look back.
mini('40002', {
  slot: 2,
  rest: 10,
  hits: [
    [
      0.05,
      during(6, { Type: EffectType.Looker_Change, Target: TargetType.SELF, Param: '1' }),
      during(6, fearless),
    ],
  ],
});
// The cloak covers only the first second, while he stays immune to stuns for six.
mini('40003', {
  slot: 3,
  motions: ['', 'Atk_3'],
  rest: 15,
  hits: [
    [
      0.05,
      show('split', 'ghost_king/disguise'),
      {
        Type: EffectType.Bunshin,
        Target: TargetType.SELF,
        BaseValue: 2,
        ValueType: EffectValueType.EFFECT_VALUE,
        Param: '9',
      },
      during(6, fearless),
      during(1, { Type: EffectType.Cloaking_Change, Target: TargetType.SELF, Param: '1' }),
    ],
  ],
});
// Cloak and protection share one buff, and the extra speed lasts the same four seconds, so he
// loses all three together.
mini('40004', {
  slot: 4,
  rest: 60,
  hits: [
    [
      0,
      show('vanish', 'ghost_king/vanish'),
      during(4, { Type: EffectType.Cloaking_Change, Target: TargetType.SELF, Param: '1' }, fearless),
      gain({ moveSpeedRate: 30 }, 4, 'jizou'),
    ],
  ],
});
// The way back from 40001, with the same show but without a `next` of its own.
mini('40005', {
  slot: 1,
  motions: ['', 'Atk_1'],
  rest: 1,
  hits: [[0.05, look(TargetType.SELF, false), show('disguise', 'ghost_king/disguise')]],
});

/** What a strike takes follows from his attack alone: hunts have their own length. */
const claws = 1.08 / fullBlow;
/** Whoever isn't scared can't be stunned, but chains hold him, too. */
const chain = (seconds: number): readonly Part[] => [stun(seconds), flinch(seconds)];
/**
 * Unlike `mini` this gives no aim or times, so each of the king's skills has to bring its own.
 */
const king = (id: string, spec: Spec) => skill(id, { held: true, original: id, ...spec });

// Blow, flinch and reveal land in one hit, so a struck prop turns out to be a ghost at once. The
// aim is a stretch ahead and no target, which keeps the king from giving hidden ghosts away.
king('41001', {
  slot: 1,
  type: SkillType.normal,
  rest: 0.5,
  aim: ahead(2),
  reach: fan(3, 150),
  times: [0.1, 0.5, 0.15],
  motions: ['', 'Atk_1'],
  start: [show('slash_heavy', 'ghost_king/strike')],
  hits: [[0.22, hurt(claws), flinch(0.5), reveal]],
});
// Holds whoever is near but leaves disguises on. The flinch in `chain` catches even those who are
// immune to stuns, and the slowing outlasts the chain: 3 seconds against 1.8.
king('41002', {
  slot: 2,
  rest: 9,
  aim: oneself,
  reach: around(5),
  times: [0.3, 0.6, 0.1],
  motions: ['', 'Atk_3'],
  start: [show('seal', 'ghost_king/seal')],
  hits: [[0.1, chain(1.8), slow(50, 3)]],
});
// The shot itself carries no damage; all that happens to the victim sits in the buff given on
// touch. It hurts less than the claws: 1.08 / 2.4 = 0.45 of the same measure.
king('41003', {
  slot: 3,
  rest: 15,
  aim: ahead(8),
  times: [0.1, 0.6, 0.1],
  motions: ['', 'Gouzi'],
  start: [show('ghost_king/hook')],
  hits: [
    [
      0.15,
      {
        Type: EffectType.Hook_Bullet,
        Target: TargetType.Any,
        BaseValue: 1,
        ValueType: EffectValueType.BASE_PERCENT,
        Projectile: shotId('hook'),
        buffs: [
          onTouch(
            chain(1.5), // first, as it ends all other motion
            {
              Type: EffectType.Move_TO_Bullt_Source,
              Target: TargetType.ENEMY,
              BaseValue: 45,
              ValueType: EffectValueType.EFFECT_VALUE,
            },
            hurt(claws / 2.4),
            reveal,
            showStruck('zhenhan'),
          ),
        ],
      },
    ],
  ],
});
// Takes disguises off and stuns, but does no damage. It uses a plain stun instead of `chain`, so a
// mini who is immune to stuns is revealed and can still run. Inside the buff SELF means its
// bearer, so the tint falls on the ghost and not on the king.
king('41004', {
  slot: 4,
  rest: 5.5,
  aim: oneself,
  reach: around(6),
  times: [0.3, 0.6, 0.1],
  motions: ['', 'Atk_3'],
  start: [show('eye', 'ghost_king/eye')],
  hits: [
    [
      0.15,
      reveal,
      stun(2.5),
      {
        Type: EffectType.Add_Buff,
        Target: TargetType.ENEMY,
        buffs: [
          {
            does: [{ Type: EffectType.Color_Change, Target: TargetType.SELF, Param: '1,0,0,1' }],
            lasts: 0.3,
          },
        ],
      },
    ],
  ],
});

export const miniSkills = ['40001', '40002', '40003', '40004', '40005'];
export const kingSkills = ['41001', '41002', '41003', '41004'];
