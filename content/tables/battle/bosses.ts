/**
 * Twenty bosses. Each has three of nine moves in an element of its own, no two the same three. Every blow is told two
 * seconds ahead by a red area on the ground; what falls from the sky shows where it will land.
 */
import {
  type BossScene,
  bossScene,
  EffectType,
  IndicateType,
  TargetType,
} from '../../../src/data/config/skill-codes';
import { pick } from '../../faults';
import type { Sight } from './looks';
import {
  after,
  aimed,
  around,
  band,
  bursts,
  changes,
  dash,
  each,
  fan,
  flinch,
  haunt,
  heal,
  hurt,
  type Part,
  place,
  push,
  rain,
  show,
  slow,
  steadfast,
  stun,
  weaken,
} from './parts';
import { type ShotName, shotId } from './shots';
import { nearest, oneself, passive, repeated, type Spec, skill, Writer } from './skill';

type Element = 'stone' | 'fire' | 'ice' | 'leaf' | 'dark';
interface Ways {
  slam: Sight;
  /** He bursts. */
  end: Sight;
  breath: Sight;
  falls: 'boss_rock' | 'boss_fire' | 'boss_ice' | 'boss_leaf' | 'boss_dark';
  lands: Sight;
  /** What spoils the ground. */
  field: ShotName;
  /** What a blow does besides hurting. */
  also: Part[];
}
const elements: Record<Element, Ways> = {
  stone: {
    slam: 'boss_slam',
    end: 'boss_end',
    breath: 'boss_breath_stone',
    falls: 'boss_rock',
    lands: 'quake',
    field: 'poison_field',
    also: [stun(0.8)],
  },
  fire: {
    slam: 'boss_slam_fire',
    end: 'boss_end_fire',
    breath: 'boss_breath_fire',
    falls: 'boss_fire',
    lands: 'quake_fire',
    field: 'lava_field',
    also: [flinch(0.4)],
  },
  ice: {
    slam: 'boss_slam_ice',
    end: 'boss_end_ice',
    breath: 'boss_breath_ice',
    falls: 'boss_ice',
    lands: 'burst_ice',
    field: 'frost_field',
    also: [slow(50, 3)],
  },
  leaf: {
    slam: 'boss_slam_leaf',
    end: 'boss_end_leaf',
    breath: 'boss_breath_leaf',
    falls: 'boss_leaf',
    lands: 'burst_spore',
    field: 'poison_field',
    also: [weaken(30, 4)],
  },
  dark: {
    slam: 'boss_slam_dark',
    end: 'boss_end_dark',
    breath: 'boss_breath_dark',
    falls: 'boss_dark',
    lands: 'burst_dark',
    field: 'poison_field',
    also: [heal(0.01)],
  },
};

const warn = (shot: ShotName): Part => ({
  Type: EffectType.Pos_Fall_Warn,
  Target: TargetType.Any,
  Projectile: shotId(shot),
});
const told = (shot: ShotName) => [warn(shot), show('Skill/warn')];
/**
 * He turns while winding up and stands still until the blow is done and he has got his breath back, a second and a half
 * after it. Its red area is full, and gone, at the first hit.
 */
const blow = (move: string) => ({ walk: 0, held: true, motions: [`${move}Ready`, `${move}Atk`] as const });

/** What falls has left its boss: it can no longer heal him. */
const onVictims = (parts: readonly Part[]) => parts.filter((part) => part.Target !== TargetType.SELF);

type Move = (ways: Ways) => Omit<Spec, 'slot' | 'rest'>;
const slam: Move = ({ slam, also }) => ({
  ...blow('Slam'),
  aim: nearest(6),
  reach: around(6),
  times: [1.6, 2.2, 0],
  start: told('warn_circle'),
  hits: [[0.4, hurt(1), push(2), ...also, show(slam, 'Skill/slam')]],
});
/** One of the things that strike where red circles have shown them. */
const falling = ({ falls, lands, also }: Ways, strength: number) =>
  rain(falls, after(1.6, around(2.5), hurt(strength), ...onVictims(also)), bursts(lands, 'Skill/explode'));
const moves = {
  slam,
  breath: ({ breath, also }) => ({
    ...blow('Breath'),
    aim: nearest(9),
    reach: fan(9),
    times: [1.85, 2.5, 0],
    start: told('warn_fan'),
    hits: [
      [0.15, hurt(0.5), ...also, show(breath, 'Skill/roar')],
      [0.6, hurt(0.5)],
    ],
  }),
  charge: ({ also }) => ({
    ...blow('Charge'),
    aim: [IndicateType.RandomEnemy, 18],
    reach: band(10, 2.2),
    times: [1.95, 2.4, 0],
    start: told('warn_band'),
    hits: [
      [0.05, hurt(1.1), push(3), ...also, show('dash_dust', 'Skill/roar')],
      [0.1, dash(6.5, 0.4)],
    ],
  }),
  rain: (ways) => ({
    ...blow('Rain'),
    aim: [IndicateType.RandomEnemy, 20],
    reach: aimed(4),
    times: [0.6, 3.6, 0],
    start: [show('boss_roar', 'Skill/roar')],
    hits: repeated([0.1, 0.4, 0.7, 1, 1.3, 1.6, 1.9], falling(ways, 0.7)),
  }),
  flames: ({ lands }) => ({
    ...blow('Flames'),
    aim: [IndicateType.RandomEnemy, 20],
    reach: aimed(),
    times: [0.6, 2.4, 0],
    start: [show('boss_roar', 'Skill/roar')],
    hits: repeated(
      [0.1, 0.4, 0.7],
      haunt(lands === 'quake_fire' ? 'boss_pumpkin' : 'boss_orb', each(1, around(2), hurt(0.2))),
    ),
  }),
  swamp: ({ field, also }) => ({
    ...blow('Swamp'),
    aim: [IndicateType.RandomEnemy, 18],
    reach: aimed(),
    times: [0.8, 2.6, 0],
    start: [show('boss_roar', 'Skill/warn')],
    hits: repeated(
      [0.1, 0.5, 0.9],
      place(
        field,
        each(0.9, around(2.2), hurt(0.22), ...also.filter(({ Type }) => Type === EffectType.Add_Buff)),
      ),
    ),
  }),
  /** Draws everybody in before he slams. */
  gulp: (ways) => ({
    ...slam(ways),
    aim: oneself,
    start: [place('boss_pull', each(0.12, around(7), push(-0.4))), ...told('warn_circle')],
  }),
  /** All around him at once: there are gaps. */
  hail: (ways) => {
    const one = falling(ways, 0.5);
    return {
      ...blow('Swamp'),
      aim: oneself,
      reach: aimed(9),
      times: [0.8, 2.6, 0],
      start: [show('boss_roar', 'Skill/roar')],
      hits: repeated([0.1, 0.5, 0.9], one, one, one, one),
    };
  },
  giant: ({ falls, slam, also }) => ({
    ...blow('Rain'),
    aim: [IndicateType.RandomEnemy, 16],
    reach: aimed(),
    times: [0.6, 3.6, 0],
    start: [show('boss_roar', 'Skill/roar')],
    hits: repeated(
      [0.1, 1.3],
      rain(
        `${falls}_giant`,
        after(2.4, around(4.5), hurt(1.2), ...onVictims(also)),
        bursts(slam, 'Skill/slam'),
      ),
    ),
  }),
} satisfies Record<string, Move>;

/** How a boss of each element comes, and how he ends. Their moments are those of the motions "Enter" and "Die". */
const comes = ({ slam }: Ways): Omit<Spec, 'slot'> => ({
  times: [0, 3.1, 0],
  motions: ['', 'Enter'],
  hits: [
    [0.1, show('boss_omen', 'Skill/warn')],
    [1.5, show(slam, 'Skill/slam')],
    [2.1, show('boss_roar', 'Skill/roar')],
  ],
});
const falls = ({ end }: Ways): Omit<Spec, 'slot'> => ({
  times: [0, 2, 0],
  hits: [
    [0.7, show('quake', 'Skill/slam')],
    [1.9, show(end, 'Skill/explode')],
  ],
});

/**
 * Strong and slow: nothing pushes a boss about, and he strolls at half of a hero's pace, or whoever shoots at him would
 * lose him from the picture.
 */
export const bossHide = passive('25203', [
  ...changes({ moveSpeedRate: -50 }),
  {
    Type: EffectType.Add_Level_Buff,
    Target: TargetType.SELF,
    buffs: steadfast(0).buffs!,
  },
]);

/** Seconds between two uses, and of the fight before the first, by slot. */
const rests = [0, 5, 9, 14, 22];
export const opensAt = [0, 2, 8, 18, 35];

type Kit = readonly [element: Element, ...moves: readonly [slot: number, move: keyof typeof moves][]];
const kits: readonly Kit[] = [
  // First realm: one lesson each
  ['fire', [1, 'slam'], [2, 'flames'], [4, 'giant']],
  ['stone', [1, 'slam'], [2, 'charge'], [4, 'hail']],
  ['dark', [1, 'breath'], [2, 'flames'], [4, 'gulp']],
  ['ice', [1, 'charge'], [2, 'breath'], [3, 'swamp']],
  ['stone', [1, 'charge'], [3, 'slam'], [4, 'rain']],
  // Second realm: hunters
  ['leaf', [1, 'gulp'], [2, 'swamp'], [4, 'rain']],
  ['dark', [1, 'charge'], [2, 'breath'], [4, 'gulp']],
  ['dark', [1, 'flames'], [3, 'slam'], [4, 'hail']],
  ['fire', [1, 'slam'], [3, 'swamp'], [4, 'giant']],
  ['ice', [1, 'breath'], [2, 'slam'], [4, 'hail']],
  // Third realm: masters of a place
  ['leaf', [1, 'swamp'], [2, 'breath'], [4, 'gulp']],
  ['leaf', [1, 'charge'], [3, 'swamp'], [4, 'giant']],
  ['fire', [1, 'flames'], [2, 'breath'], [4, 'rain']],
  ['stone', [1, 'breath'], [2, 'charge'], [4, 'giant']],
  ['dark', [1, 'charge'], [2, 'flames'], [4, 'hail']],
  // Fourth realm: everything at once
  ['stone', [1, 'gulp'], [3, 'flames'], [4, 'hail']],
  ['fire', [1, 'slam'], [3, 'flames'], [4, 'rain']],
  ['leaf', [1, 'flames'], [3, 'swamp'], [4, 'gulp']],
  ['ice', [1, 'charge'], [3, 'breath'], [4, 'rain']],
  ['dark', [1, 'gulp'], [3, 'charge'], [4, 'giant']],
];

/** Their roles and maps: 211 to 215, 221 to 225 and so on, five for each realm. */
export const bossIds = kits.map((_, n) => 211 + 10 * Math.floor(n / 5) + (n % 5));
/** 1 to 4, as the grades of gear; whoever comes later joins the last realm. */
export const realmOf = (n: number): number => Math.min(4, Math.floor(n / 5) + 1);
/** What the n-th boss has for those who beat him: the best find, runes, and what he loses on the way. */
export const chestsOf = (n: number) => ({ hoard: 31001 + n, stones: 33001 + n, pockets: 34001 + n });

const moveOf = (n: number, move: keyof typeof moves): Move =>
  pick(moves, move, `content/tables/battle/bosses.ts: boss ${bossIds[n]}`, 'move');

/** Bosses of one element share what a move does. */
const writers = new Map<string, Writer>();
const writerOf = (name: string): Writer => {
  const writer = writers.get(name) ?? new Writer(name);
  writers.set(name, writer);
  return writer;
};

export const bossSkills: readonly string[][] = kits.map(([element, ...kit], n) =>
  kit.map(([slot, move]) =>
    skill(
      `${bossIds[n]}0${slot}`,
      { slot, shownAs: '', rest: rests[slot]!, ...moveOf(n, move)(elements[element]) },
      writerOf(`${element}_${move}`),
    ),
  ),
);
export const bossScenes: readonly string[][] = kits.map(([element], n) =>
  Object.entries({ comes, falls }).map(([scene, tell]) =>
    skill(
      bossScene(bossIds[n]!, scene as BossScene),
      { slot: 0, ...tell(elements[element]) },
      writerOf(`${element}_${scene}`),
    ),
  ),
);
