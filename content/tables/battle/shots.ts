/** Everything that flies, falls or lies on the ground to strike somebody, by name; `shows` says what to make. */
import { BulletDisappearType, MoveType, ProjectileType } from '../../../src/data/config/skill-codes';
import { Projectile } from './tables';

interface ShotRow {
  shows: string;
  speed?: number;
  /** Seconds that it lives. */
  time: number;
  /** Degrees that it turns toward its target in a frame. */
  turns?: number;
  kind?: number;
  move?: number;
  reach?: number;
  /** How far from its middle it touches somebody; without it, it strikes by place. */
  touches?: number;
  endsAt?: number;
  pool?: number;
}

const { HitRole, HitChest, HitBarrier } = BulletDisappearType;
const anything = HitRole | HitChest | HitBarrier;
const nothing = 0;

/** Flies on until its time is over, so that nobody outruns it. */
const flies = (shows: string, speed: number, time = 0.7): ShotRow => ({
  shows: `${shows}; flies forward`,
  kind: ProjectileType.bullet + ProjectileType.time_bullet,
  speed,
  touches: 0.4,
  time,
  turns: 6,
  endsAt: anything,
  pool: 6,
});
const pierces = (shows: string, speed: number, time = 0.8): ShotRow => ({
  ...flies(shows, speed, time),
  endsAt: nothing,
});
/** Lies where it was placed; what it does is a matter of time and place, never of touch. */
const lies = (shows: string, time: number): ShotRow => ({
  shows: `${shows}; lies flat, strikes by place`,
  time,
});
const marked = (shows: string, time: number): ShotRow => ({
  ...lies(shows, time),
  kind: ProjectileType.bullet + ProjectileType.warn,
});
/** Floats one unit a second after its victim and strikes all around itself: who keeps running is safe. */
const haunts = (shows: string, time: number): ShotRow => ({
  shows: `${shows}; floats slowly after its victim, loops`,
  time,
  turns: 4,
});
const warns = (shows: string): ShotRow => ({ shows, time: 2, kind: ProjectileType.warn, pool: 2 });

const rows = {
  arrow: flies('wooden arrow with a white trail', 45, 0.35),
  arrow_gold: pierces('long golden arrow of light', 45, 0.35),
  arrow_claw: flies('pink arrow with a paw print', 20),
  arrow_poison: flies('green dripping arrow', 17),
  arrow_shadow: pierces('violet shadow arrow, 1 unit wide', 20),
  bolt: flies('small violet magic ball with sparks', 33, 0.35),
  bolt_big: flies('large violet magic ball with a ring', 30, 0.35),
  fireball: flies('fireball with a smoky tail', 13, 0.8),
  ice_lance: pierces('spear of ice', 18, 0.6),
  spore_ball: flies('purple spore ball, wobbling', 10, 1.1),
  talisman: flies('yellow paper charm that glows', 15),
  sword_wave: pierces('blue crescent of wind, 2 units wide', 14, 0.6),
  shield: flies('spinning round shield', 16, 0.6),
  feather: pierces('three feathers side by side, 2 units wide', 17, 0.6),
  star: flies('pink shooting star', 15),
  fox_fire: haunts('blue fox flame with a face', 4),
  phoenix: flies('small fire bird that beats its wings', 11, 1),
  spirit: haunts('white will-o-the-wisp with a smile', 4),
  yarn: haunts('ball of pink yarn, bouncing', 4),
  arrow_rain: lies('arrows rain down on a circle of 2.5 units, loops', 2.4),
  ice_field: lies('blizzard over a circle of 3 units, loops', 3),
  fire_field: lies('burning ground, circle of 1.8 units, loops', 3),
  poison_field: lies('green bubbling puddle, circle of 2.2 units, loops', 3),
  lava_field: lies('puddle of lava, circle of 2.2 units, loops', 3),
  frost_field: lies('frozen puddle, circle of 2.2 units, loops', 3),
  bramble: lies('thorny vines, circle of 2.4 units, loops', 3),
  thunder_ring: lies('crackling magic circle of 2.6 units, loops', 2),
  charm_ring: lies('circle of yellow paper charms, 2.8 units, loops', 1.2),
  meteor: lies('red circle of 1.8 units on which a small meteor lands after 0.9 s', 1),
  moon_star: lies('pink circle of 1.6 units on which a star lands after 0.9 s', 1),
  moon_blade: lies('violet circle of 1.6 units on which a moon blade lands after 0.9 s', 1),
  roll: {
    shows: 'dust cloud around somebody who charges, 1.4 units wide; rides on him',
    time: 1,
    move: MoveType.Follow,
    touches: 0.7,
    endsAt: nothing,
  },
  hook: {
    shows: 'ghost claw on a chain; the chain is the second child of the first child, 1 / 3.5 units long',
    speed: 45,
    time: 4,
    move: MoveType.Hook,
    reach: 10,
    touches: 0.6,
    pool: 1,
  },
  warn_circle: warns('danger: red circle of radius 1 that fills up within 2 s'),
  warn_fan: warns('danger: red fan of 120 degrees and radius 1 toward +z that fills up within 2 s'),
  warn_band: warns('danger: red band, 1 wide and 1 long toward +z, that fills up within 2 s'),
  boss_rock: marked('red circle of 2.5 units on which a rock lands after 1.6 s', 1.7),
  boss_fire: marked('red circle of 2.5 units on which a lava ball lands after 1.6 s', 1.7),
  boss_ice: marked('red circle of 2.5 units on which an ice block lands after 1.6 s', 1.7),
  boss_leaf: marked('red circle of 2.5 units out of which roots shoot after 1.6 s', 1.7),
  boss_dark: marked('red circle of 2.5 units out of which ghost hands shoot after 1.6 s', 1.7),
  boss_rock_giant: marked('red circle of 4.5 units on which a boulder lands after 2.4 s', 2.5),
  boss_fire_giant: marked('red circle of 4.5 units on which a giant lava ball lands after 2.4 s', 2.5),
  boss_ice_giant: marked('red circle of 4.5 units on which an iceberg lands after 2.4 s', 2.5),
  boss_leaf_giant: marked('red circle of 4.5 units out of which giant roots shoot after 2.4 s', 2.5),
  boss_dark_giant: marked('red circle of 4.5 units out of which giant ghost hands shoot after 2.4 s', 2.5),
  boss_pull: { ...lies('white rings and streaks that run inwards from 7 units', 0.8), pool: 1 },
  boss_orb: { ...haunts('large violet skull flame', 5), pool: 4 },
  boss_pumpkin: { ...haunts('grinning pumpkin head on fire', 5), pool: 4 },
} satisfies Record<string, ShotRow>;
export type ShotName = keyof typeof rows;

export const shots: Readonly<Record<ShotName, ShotRow>> = rows;
const names = Object.keys(rows) as ShotName[];
export const shotId = (name: ShotName): number => names.indexOf(name) + 1;
export const modelOf = (name: ShotName): string => `Shot_${name}`;

for (const name of names) {
  const shot = shots[name];
  Projectile.add({
    ID: shotId(name),
    ProjectileType: shot.kind ?? ProjectileType.bullet,
    Res: modelOf(name),
    Speed: shot.speed ?? 1,
    RotateAngle: shot.turns ?? 0,
    Time: shot.time,
    MoveType: shot.move ?? MoveType.LINE,
    MaxLength: shot.reach ?? 0,
    Radius: shot.touches ?? 0,
    BulletDisappearType: shot.endsAt ?? nothing,
    Pool: shot.pool ?? 2,
  });
}
