import { randomList } from '../../../app/utils/random';
import { ConfigData } from '../../../data/config/config-data';
import { PlacesConfig, type Spot } from '../../../data/config/maps';
import type { TransformEntity } from '../entity/transform-entity';
import type { BattleData } from './battle-data';

/** Everybody starts a hair above the ground, so that feet never sink in. */
const startHeight = 0.05;
const nowhere = new PlacesConfig();

export function placesOf({ mapInfo }: BattleData): PlacesConfig {
  return ConfigData.placesConfigs.get(mapInfo.getScene()) ?? nowhere;
}

export function standAt({ moveComponent }: TransformEntity, [x, z]: Spot): void {
  moveComponent.pos = { x, y: startHeight, z };
  moveComponent.commit();
}

/** Gives each fighter a place of his own, as long as there are some. */
export function placeFighters(battleData: BattleData): void {
  const spots = randomList([...placesOf(battleData).Spawns]);
  if (spots.length === 0) return;
  battleData.entityComponent.players.forEach((player, i) => {
    player.moveComponent.path = [];
    standAt(player, spots[i % spots.length]!);
  });
}
