/*
 * Lays out the props of an arena, lets fighters take them and refills the places. Taking a prop
 * starts the timer of its place, renewProps lowers that by one per call, and at 0 a random item
 * from mapInfo.props appears. The timer alone tells whether a place is empty, because propInfo
 * keeps the old item meanwhile.
 */
import { GetRandomInList } from '../../../../app/utils/random';
import { ConfigData } from '../../../../data/config/config-data';
import { CreateItem } from '../../../../data/records/create-item';
import type { Point } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import { SkillUtils } from '../../skill/skill-utils';
import type { BattleData } from '../battle-data';
import { placesOf } from '../places';
import { PropSpawn, PropSpawnConfig } from './prop-spawn';

const firstProp = 8;
const spawnSeconds = 20;
/** How near somebody's edge must come. */
const reach = 0.8;

/** Lays one of each kind on the three places of an arena. */
export function CreatePropData(battleData: BattleData): void {
  const { mapInfo, entityComponent } = battleData;
  placesOf(battleData).Gifts.forEach(([x, z], i) => {
    // The first place gets item 8, the next one 9, so the order of Gifts decides what lies where
    // at first.
    const id = firstProp + i;
    mapInfo.props.push(ConfigData.itemConfig.get(id)!);
    const config = new PropSpawnConfig();
    config.Id = i + 1;
    config.SpawnTime = spawnSeconds;
    const spawn = new PropSpawn(config, { x, y: 0, z });
    offer(spawn, id);
    entityComponent.props.push(spawn);
  });
}

function offer(spawn: PropSpawn, id: number): void {
  spawn.propInfo = CreateItem(id, 1);
  spawn.commit();
}

/** Some time after something was taken, something else lies there. */
export function renewProps({ mapInfo, entityComponent }: BattleData): void {
  for (const spawn of entityComponent.props) {
    // Places that still offer something are skipped, so the timer doesn't fall below 0. Starting
    // from 20, the twentieth call brings the new item.
    if (spawn.Timer <= 0) continue;
    spawn.Timer -= 1;
    if (spawn.Timer === 0) offer(spawn, GetRandomInList(mapInfo.props)!.ID);
    spawn.commit();
  }
}

/** Whoever touches a prop gets what it does. */
export function takeProps({ entityComponent }: BattleData): void {
  const { props, players } = entityComponent;
  for (let i = 0; i < props.length; i++) {
    const spawn = props[i]!;
    if (spawn.Timer > 0) continue;
    const taker = findTaker(players, spawn.place);
    if (taker) take(spawn, taker);
  }
}

function findTaker(players: readonly BattleEntity[], { x, z }: Readonly<Point>): BattleEntity | null {
  // The first living fighter in list order wins, even if another one stands nearer.
  for (let i = 0; i < players.length; i++) {
    const { moveComponent, currentAttribute } = players[i]!;
    const { pos, r } = moveComponent;
    // Squares are compared, which saves the root. With r = 0.5 the limit is 1.3 ** 2 = 1.69, so
    // offsets of 1 and 0.8 (1.64) are near enough.
    const isNear = (pos.x - x) ** 2 + (pos.z - z) ** 2 < (reach + r) ** 2;
    if (isNear && currentAttribute.IsAlive) return players[i]!;
  }
  return null;
}

function take(spawn: PropSpawn, taker: BattleEntity): void {
  for (const skill of spawn.propInfo!.skills) SkillUtils.CastAtOnce(taker, skill);
  spawn.Timer = spawn.spawnConfig.SpawnTime;
  spawn.commit();
}
