import { Constants } from '../../../app/constants';
import { ConfigData } from '../../../data/config/config-data';
import type { AIConfig } from '../../../data/config/fighters';
import { type MeshFile, navigation } from '../../../engine/navigation';
import { BattleEntity } from '../fighter/battle-entity';
import { BattleData } from '../match/battle-data';
import { BattlePrepareData } from '../match/battle-prepare-data';
import { DamageComponent } from '../match/damage-component';
import { MapInfo } from '../match/map-info';
import { BattleType, RoleType } from './kinds';

/** For tests: a battle without people. Needs the tables. */
export function emptyBattle(type = BattleType.PvP): BattleData {
  const battle = new BattleData();
  battle.battlePrepareData = new BattlePrepareData();
  battle.battlePrepareData.battleType = type;
  battle.mapInfo = new MapInfo(battle);
  battle.damageComponent = new DamageComponent(battle);
  return battle;
}

interface Wishes {
  /** The player unless told otherwise. */
  ai?: AIConfig;
  type?: RoleType;
  at?: [x: number, z: number];
  camp?: number;
  role?: number;
}

const firstHero = 101;

/** For tests: somebody with 100 hit points who walks 6 units in a second, in a camp of its own. */
export function addFighter(
  battle: BattleData,
  { ai, type, at = [0, 0], camp, role }: Wishes = {},
): BattleEntity {
  const fighter = new BattleEntity(
    role ?? firstHero,
    'somebody',
    camp ?? battle.campComponent.GetNewCamp(),
    battle,
    ai ?? null,
    type ?? RoleType.Hero,
  );
  const { attributeComponent, currentAttribute, moveComponent } = fighter;
  attributeComponent.maxHp.roleValue = 100;
  attributeComponent.moveSpeed.roleValue = 6;
  attributeComponent.rotateSpeed.skillValue = 10;
  currentAttribute.hp = 100;
  moveComponent.pos = { x: at[0], y: 0, z: at[1] };
  battle.entityComponent.players.push(fighter);
  return fighter;
}

export const anyAI = () => ConfigData.aiConfigs.getByIndex(0)!;

/** For tests: a floor of squares from x, z = 0 on; "#" is a square, anything else a hole. */
export function layFloor(rows: readonly string[], side = 1): void {
  const mesh: MeshFile = { vertices: [], faces: [] };
  rows.forEach((row, z) => {
    [...row].forEach((sign, x) => {
      if (sign !== '#') return;
      const first = mesh.vertices.length / 3;
      for (const [dx, dz] of [
        [0, 0],
        [0, 1],
        [1, 1],
        [1, 0],
      ] as const)
        mesh.vertices.push((x + dx) * side, 0, (z + dz) * side);
      mesh.faces.push(0, first, first + 1, first + 2, 0, first, first + 2, first + 3);
    });
  });
  navigation.setZone(Constants.NavMeshZone, mesh);
  Constants.PlayerGroup = 0;
}
