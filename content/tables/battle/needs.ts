/** What the battle tables name and others make: by kind, each name with what it shows or sounds like. */
import type { Asset } from '../cell';
import { bossIds } from './bosses';
import './index';
import { sights, sounds } from './looks';
import { arenaBoxes, bossBoxes } from './maps';
import { modelOf, type ShotName, shots } from './shots';

const describe = <T>(rows: Readonly<Record<string, T>>, entry: (name: string, row: T) => [string, string]) =>
  Object.fromEntries(Object.entries(rows).map(([name, row]) => entry(name, row)));

export const needs: Partial<Record<Asset, Record<string, string>>> = {
  effect: {
    ...describe(sights, (name, [seconds, , shows]) => [`FX_${name}`, `${shows} (${seconds} s)`]),
    ...describe(shots, (name, { shows, time }) => [modelOf(name as ShotName), `${shows} (${time} s)`]),
    'Battle/Prefabs/SpecialEffects/21_shouji': 'hit spark at chest height (1 s)',
    'Battle/Prefabs/SpecialEffects/16_FX_QX_shengji':
      'level up: golden column and stars, follows the hero (2 s)',
    'Battle/Prefabs/SpecialEffects/30_FX_QX_shengjijineng':
      'skill learned: book pages and sparks around the feet (10 s)',
    'Battle/Prefabs/SpecialEffects/confetti': 'paper snow over the last one standing (6 s)',
  },
  sound: sounds,
  motion: {
    Stand: 'ready',
    Atk_1: 'first strike',
    Atk_2: 'second strike; archers shoot low',
    Atk_3: 'great strike: warriors leap, archers shoot in a leap, wizards summon',
    Atk_4: 'turning: warriors and wizards whirl, mini ghosts hide; archers shoot high and hop back',
    Atk_5: 'the first strike twice; warriors strike back',
    Atk_6: 'the second one twice, for warriors and archers',
    Atk_7: 'a blow as long as two strikes: archers shoot in a leap, wizards push forth',
    Save: 'warriors gather strength',
    Gouzi: 'the ghost king throws his hook',
    Gouzi2: 'the ghost king pulls his hook back',
    Enter: 'a boss arrives',
    ...Object.fromEntries(
      Object.entries({
        Slam: 'both fists on the ground',
        Breath: 'a breath, from one side to the other',
        Charge: 'head first',
        Rain: 'calls something from the sky, seven times',
        Flames: 'three throws',
        Swamp: 'three stamps',
      }).flatMap(([move, shows]) => [
        [`${move}Ready`, `a boss is about to do this: ${shows}`],
        [`${move}Atk`, `a boss does it: ${shows}; then he is out of breath`],
      ]),
    ),
  },
  scene: {
    Battle_1: `arena: ${arenaBoxes} boxes, 3 props, walkable to 42 units`,
    Battle_5: 'haunted house: rooms with 58 or more props',
    ...Object.fromEntries(
      bossIds.map((id, n) => [
        `Terrace_${n + 1}`,
        `home of boss ${id}: ${bossBoxes} boxes, walkable to 25 units`,
      ]),
    ),
  },
};
