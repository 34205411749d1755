import { readFileSync } from 'node:fs';
import { Constants } from '../../../app/constants';
import { CareerType } from '../../../data/config/career-type';
import { loadTables, startWith } from '../../../data/fixtures';
import { navigation } from '../../../engine/navigation';
import { GameState } from '../entity/game-state';
import { BattleType, RoleType } from '../entity/kinds';
import type { BattleEntity } from '../fighter/battle-entity';
import { BattleData } from '../match/battle-data';
import { BattlePrepareData } from '../match/battle-prepare-data';
import { createMode } from '../match/modes';
import { Silence } from '../match/outside';
import type { AIEntityWorkingData } from './working-data';

const floors = {
  [BattleType.PvP]: 'Battle_1',
  [BattleType.Boss]: 'Battle_3',
  [BattleType.Ghost]: 'Battle_5',
};

/** For tests: a battle that has just begun, everybody at his place. */
export async function startBattle(
  battleType: BattleType,
  roleCount = 3,
  careerType = CareerType.All,
): Promise<BattleData> {
  await loadTables();
  const { appData } = await startWith();
  const battleData = new BattleData(new Silence(appData));
  battleData.battlePrepareData = Object.assign(new BattlePrepareData(), {
    battleType,
    roleCount,
    careerType,
    BossMapId: 211,
    GhostMapId: 1,
    roleType: RoleType.GhostMini,
  });
  const mesh = readFileSync(`public/config/${floors[battleType]}.json`, 'utf8');
  navigation.setZone(Constants.NavMeshZone, JSON.parse(mesh));
  Constants.PlayerGroup = navigation.nearest(Constants.NavMeshZone, { x: 0, y: 0, z: 0 })!.group;
  createMode(battleData).prepare();
  battleData.state = GameState.Fight;
  battleData.startTime = battleData.now();
  return battleData;
}

export const mindOf = (fighter: BattleEntity) => fighter.workingData as AIEntityWorkingData;

/** Puts fighters on a line through the middle of the map, all others far away, and lets everyone see where they are. */
export function lineUp({ entityComponent }: BattleData, places: ReadonlyMap<BattleEntity, number>): void {
  const { players } = entityComponent;
  players.forEach((player, i) => {
    player.moveComponent.pos = { x: places.get(player) ?? 1000 + i * 100, y: 0, z: 0 };
  });
  entityComponent.pauseEntity(); // time then only measures distances
  for (let i = 0; i < players.length; i++) entityComponent.frameUpdate(1 / 60);
  entityComponent.startEntity();
}
