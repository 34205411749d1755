/** All weapons, one row each. */
import { type HeroCareer, heroCareers, weaponModel, weaponSkinModel } from '../names';
import { lateBows } from './bows/late';
import { bowSkins } from './bows/skins';
import { wildBows } from './bows/wild';
import { heavyForms } from './heavy';
import { type Design, Smith, type Weapon } from './smith';
import { humbleSwords } from './swords/humble';
import { mightySwords } from './swords/mighty';
import { swordSkins } from './swords/skins';
import { homelyWands } from './wands/homely';
import { wandSkins } from './wands/skins';
import { uncannyWands } from './wands/uncanny';

type Designs = Readonly<Record<string, Design>>;

/** Twenty merge weapons for each career, from the first to the last. */
const merged: Record<HeroCareer, Designs> = {
  Warrior: { ...humbleSwords, ...mightySwords },
  Archer: { ...wildBows, ...lateBows },
  Wizard: { ...homelyWands, ...uncannyWands },
};
const skins: Record<HeroCareer, Designs> = { Warrior: swordSkins, Archer: bowSkins, Wizard: wandSkins };
/**
 * The holders differ from set to set: `boss` has just Boss, the others have the three careers.
 * That is why weapon() has to cast before its lookup.
 */
const sets = { merged, skins, boss: { Boss: heavyForms as Designs } };

export interface WeaponRow {
  id: number;
  /** Of its model. */
  name: string;
  set: keyof typeof sets;
  holder: HeroCareer | 'Boss';
  /**
   * Key of the drawing function within its set and holder; weapon() calls it without a check, so
   * an unknown key throws.
   */
  design: string;
  /** Size against the drawing. */
  grow: number;
}

/** Careers take turns: sword, bow, wand. */
const inTurn = (set: 'merged' | 'skins', first: number, nameOf: (id: number) => string): WeaponRow[] =>
  Object.keys(sets[set].Warrior).flatMap((_, nth) =>
    heroCareers.flatMap((holder, turn) => {
      // Relies on insertion order of the keys. The Warrior's designs set the number of rounds: a
      // career with fewer is skipped and leaves its id unused, and designs beyond that number get
      // no row.
      const design = Object.keys(sets[set][holder])[nth];
      if (!design) return [];
      // Three ids per round, one for each career: the third design (nth 2) of the second career
      // (turn 1) gets 10001 + 6 + 1 = 10008.
      const id = first + nth * 3 + turn;
      // Merged weapons grow with their rank, from 1 for the first to 1 + 19 * 0.012 = 1.228 for
      // the twentieth.
      const grow = set === 'merged' ? 1 + nth * 0.012 : 1.15;
      return {
        id,
        name: nameOf(id),
        set,
        holder,
        design,
        // the same string fits all bows
        grow: holder === 'Archer' ? 1 : grow,
      };
    }),
  );

export const weaponRows: WeaponRow[] = [
  ...inTurn('merged', 10001, weaponModel),
  ...Object.keys(heavyForms).map((design, i): WeaponRow => {
    const id = 11001 + i;
    return { id, name: weaponModel(id), set: 'boss', holder: 'Boss', design, grow: 1.15 };
  }),
  ...inTurn('skins', 30001, weaponSkinModel),
];

/** How far up shots leave. */
const muzzles = { Warrior: 0.85, Wizard: 0.65, Boss: 0.9 / 1.15 };

/**
 * The design fills `smith.parts`, so it has to run before they are returned. Smith scales the
 * solids but not the muzzle, which is multiplied here: a boss gets 0.9 / 1.15 * 1.15 = 0.9 up.
 * Bows keep a fixed muzzle and are the ones given bones. Testing `isStrung` also narrows `holder`,
 * as `muzzles` has no Archer.
 */
export function weapon({ set, holder, design, grow }: WeaponRow): Weapon {
  const isStrung = holder === 'Archer';
  const smith = new Smith(grow, isStrung ? ['Grip', 'LimbTop', 'LimbLow'] : []);
  (sets[set] as Record<typeof holder, Designs>)[holder][design]!(smith);
  return isStrung
    ? { parts: smith.parts, muzzle: [0, 0, 0.1], isStrung }
    : { parts: smith.parts, muzzle: [0, muzzles[holder] * grow, 0] };
}
