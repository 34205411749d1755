/** All weapons, one row each. */
import { type HeroCareer, weaponCareer, weaponModel, weaponSkinModel } from '../names';
import { bow } from './bow';
import { type HeavyForm, heavy, heavyForms } from './heavy';
import { lookOf, type Weapon } from './look';
import { sword } from './sword';
import { wand } from './wand';

export type WeaponRow = { id: number; name: string } & (
  | { career: HeroCareer; shape: number; step: number }
  | { form: HeavyForm }
);

/** Sixty levels: twenty for each career, spread over eight shapes that each come in two or three steps. */
function mergeRow(level: number): WeaponRow {
  const nth = Math.floor((level - 1) / 3);
  const shape = Math.floor((nth * 8) / 20);
  const step = (nth - Math.ceil((shape * 20) / 8)) * 2;
  const id = 10000 + level;
  return { id, name: weaponModel(id), career: weaponCareer(id), shape, step };
}

const ids = (from: number, count: number) => Array.from({ length: count }, (_, i) => from + i);

export const weaponRows: WeaponRow[] = [
  ...ids(1, 60).map(mergeRow),
  ...heavyForms.map((form, i) => ({ id: 11001 + i, name: weaponModel(11001 + i), form })),
  ...ids(30001, 15).map((id) => ({
    id,
    name: weaponSkinModel(id),
    career: weaponCareer(id),
    shape: 8 + Math.floor((id - 30001) / 3),
    step: 4,
  })),
];

const smiths = { Warrior: sword, Archer: bow, Wizard: wand };

export const weapon = (row: WeaponRow): Weapon =>
  'form' in row ? heavy(row.form) : smiths[row.career](lookOf(row.shape, row.step));
