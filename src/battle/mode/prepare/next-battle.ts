import type { BaseApp } from '../../../app/base-app';
import { type RebirthChallengeConfig, RebirthGameType } from '../../../data/config/campaign';
import { ConfigData } from '../../../data/config/config-data';
import { type AssetRequest, atlas } from '../../../engine/assets';
import { dropModels } from '../../view/world/drop/drop-models';
import type { BattleKind } from './launcher';

/** By who meets there: models and motions that such a battle hardly does without. */
const figures = {
  arena: ['Warrior_1', 'Archer_1', 'Wizard_1', 'Clips_Warrior', 'Clips_Archer', 'Clips_Wizard'],
  hunt: ['GhostMini', 'GhostKing', 'Clips_GhostMini', 'Clips_GhostKing'],
};

interface Battle {
  kind: BattleKind;
  /** What it needs when it begins, in the order of its need. */
  files: AssetRequest[];
}

/** The campaign's present level and, but for the last one, the level after it. */
export function battlesToCome(app: BaseApp): [Battle, ...Battle[]] {
  const { CurrentLevel } = app.appData.rebirthData;
  const next = ConfigData.RebirthChallengeConfigs.get(CurrentLevel + 1);
  const present = ConfigData.RebirthChallengeConfigs.get(CurrentLevel)!;
  return [describe(app, present), ...(next ? [describe(app, next)] : [])];
}

function describe({ assetSystem }: BaseApp, { GameType, MapID }: RebirthChallengeConfig): Battle {
  const isArena = GameType === RebirthGameType.PVP;
  const { Scene } = (isArena ? ConfigData.mapConfigs : ConfigData.ghostMapConfigs).get(MapID)!;
  const pictures = ['Texture/SkillIcon', 'SelectSkill', 'Texture/DanIcon/battleDan', 'Revive'].map(atlas);
  const models = [...figures[isArena ? 'arena' : 'hunt'], ...Object.keys(dropModels)].map((name) => ({
    kind: 'bytes',
    path: assetSystem.get3DSpriteUrl(name),
  }));
  // a large one, of no use in arenas: it is read only when somebody goes hunting
  const signs = { ...atlas('Ghost'), kind: 'bytes' };
  return {
    kind: isArena ? 'BattlePvPRebirthStage' : 'BattleGhostRebirthStage',
    files: [
      { kind: 'bytes', path: assetSystem.getSceneUrl(Scene) },
      { kind: 'bytes', path: `config/${Scene}.json` }, // where one can walk
      atlas('Battle'),
      ...(isArena ? [...pictures, ...models] : [signs, ...models, ...pictures]),
    ],
  };
}
