/** Lives the first weeks of a player, and notes each evening what he has. */
import { readTables, startWith, textsOf } from '../../../src/data/fixtures';
import { SuitState } from '../../../src/data/records/equip-suit-data';
import type { WeaponSkinInfo } from '../../../src/data/records/weapon-skin-data';
import { engine } from '../../../src/engine';
import { isOwned } from '../../../src/hero/heroes/use-hero';
import { piecesOf } from '../../../src/hero/skins/show-look';
import { Clock } from './clock';
import { type Habits, Player, type Source } from './player';

export interface Evening {
  day: number;
  /** The best level of the merge board. */
  weapon: number;
  /** Of the hero in use. */
  power: number;
  heroes: number;
  skins: number;
  /** Pieces of skins, and those of them whose skin is unlocked. */
  pieces: number;
  uselessPieces: number;
  suits: number;
  level: number;
  dan: number;
  /** Diamonds since the first day, by where they came from. */
  earned: Record<Source, number>;
  chests: number;
  emptyRewards: number;
}

export interface Life extends Habits {
  days: number;
  seed: number;
}

/** `save` gets each evening's records as texts, as they lie on a device. */
export async function live(
  { days, seed, ...habits }: Life,
  save?: (day: number, texts: Record<string, string>) => void,
): Promise<Evening[]> {
  const clock = new Clock(Date.UTC(2030, 0, 1, 8));
  try {
    await readTables();
    engine.random.seed(seed);
    const app = await startWith();
    Object.defineProperty(app.updateSystem, 'localTime', { get: Date.now });
    const player = new Player(app, clock, habits);
    const diary: Evening[] = [];
    for (let day = 1; day <= days; day++) {
      app.localStorageSystem.together(() => player.liveDay(day));
      const { mergeData, roleData, weaponSkinData, equipSuitData, userInfo } = app.appData;
      const piecesFor = (skins: readonly WeaponSkinInfo[]) =>
        skins.reduce((sum, skin) => sum + piecesOf(app, skin), 0);
      diary.push({
        day,
        weapon: mergeData.MergeLevel,
        power: roleData.role.fight,
        heroes: roleData.roles.filter(isOwned).length,
        skins: weaponSkinData.weaponSkins.filter(({ IsUnlock }) => IsUnlock).length,
        pieces: piecesFor(weaponSkinData.weaponSkins.valueList),
        uselessPieces: piecesFor(weaponSkinData.weaponSkins.filter(({ IsUnlock }) => IsUnlock)),
        suits: equipSuitData.EquipSuit.filter(({ state }) => state === SuitState.UnLock).length,
        level: userInfo.level,
        dan: userInfo.Dan,
        earned: { ...player.earned },
        chests: player.chests,
        emptyRewards: player.emptyRewards,
      });
      save?.(day, textsOf(app));
    }
    return diary;
  } finally {
    clock.stop();
  }
}
