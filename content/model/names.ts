/** The names of the models, by the ids of the rows that show them. */
export const heroIds = Array.from({ length: 18 }, (_, n) => 101 + n);
/** Heroes are warrior, archer and wizard in turn. */
export const heroCareers = ['Warrior', 'Archer', 'Wizard'] as const;
export type HeroCareer = (typeof heroCareers)[number];

export const heroModel = (id: number) => `${heroCareers[(id - 101) % 3]}_${Math.floor((id - 101) / 3) + 1}`;

const families = { Warrior: 'Sword', Archer: 'Bow', Wizard: 'Wand' };

/** Merge weapons 10001 to 10060 and boss weapons 11001 to 11007. */
export const weaponModel = (id: number) =>
  id > 11000 ? `BossWeapon_${id - 11000}` : `${families[weaponCareer(id)]}_${Math.ceil((id - 10000) / 3)}`;

/** Weapon skins 30001 to 30015. */
export const weaponSkinModel = (id: number) => `WeaponSkin_${id - 30000}`;

/** Merge weapons and weapon skins, too, are sword, bow and wand in turn. */
export const weaponCareer = (id: number): HeroCareer => heroCareers[((id % 10000) - 1) % 3]!;
