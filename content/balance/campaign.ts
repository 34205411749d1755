/** Walks the campaign as a player does: level after level, with what he owns by then, and again whatever he has lost. */

import { BattleType, RoleType } from '../../src/battle/rules/entity/kinds';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import type { PlayerName } from '../../src/battle/rules/simulation/players';
import { type Outcome, simulate } from '../../src/battle/rules/simulation/simulate';
import { loadGround } from '../../src/battle/view/world/map/walkable-ground';
import { type RebirthChallengeConfig, RebirthGameType } from '../../src/data/config/campaign';
import { ConfigData } from '../../src/data/config/config-data';
import { UserInfo } from '../../src/data/records/user-info';
import { dressed, scenes } from './lineup';

export interface Journey {
  player: PlayerName;
  seed: number;
}

/** One fight on the way. */
export interface Try extends Journey {
  kind: 'arena' | 'hides' | 'seeks' | 'boss';
  chapter: number;
  /** Its row; for a boss that of his map. */
  level: number;
  isWon: boolean;
  day: number;
  /** Of the fight. */
  seconds: number;
}

const playedADay = 20 * 60;
/** As much time as a fight takes passes before the next one. */
const around = 2;
/** Nobody tries longer than that. */
const patience = 30;
/** Seconds of hide-and-seek after which the ghost king senses somebody who wins, or loses, all the time. */
const sensed = { atOnce: 0, never: 999 };
const kinds = {
  [RebirthGameType.PVP]: 'arena',
  [RebirthGameType.GhostMini]: 'hides',
  [RebirthGameType.GhostKing]: 'seeks',
  [RebirthGameType.None]: 'boss',
} as const;
const types = {
  arena: BattleType.PvP,
  hides: BattleType.Ghost,
  seeks: BattleType.Ghost,
  boss: BattleType.Boss,
};
const places = { arena: scenes.arena, hides: scenes.ghost, seeks: scenes.ghost, boss: scenes.boss };

export async function* travel({ player, seed }: Journey): AsyncGenerator<Try> {
  const user = new UserInfo();
  let played = 0;
  let fights = 0;

  async function fight(kind: Try['kind'], chapter: number, row: Partial<Contest>): Promise<Try> {
    const day = 1 + Math.floor(played / playedADay);
    fights += 1;
    await loadGround(places[kind]);
    const outcome = simulate({
      type: types[kind],
      dan: 1,
      ...dressed(day, 1 + (seed % 3)),
      player,
      seed: seed * 10_000 + fights,
      ...row,
    });
    const seconds = secondsOf(outcome);
    played += seconds * around;
    return { player, seed, kind, chapter, level: row.level ?? row.boss!, isWon: outcome.isWon, day, seconds };
  }

  function nightOf(kind: Try['kind']): Partial<Contest> {
    if (kind === 'seeks') return { side: RoleType.GhostKing };
    if (kind !== 'hides') return {};
    const after = user.isGhostBattleStrong
      ? sensed.atOnce
      : user.isGhostBattleWeaken
        ? sensed.never
        : undefined;
    return { side: RoleType.GhostMini, sensedAfter: after };
  }

  async function* pass({ ID, GameType, Chapter }: RebirthChallengeConfig): AsyncGenerator<Try> {
    const kind = kinds[GameType];
    for (let tries = 0; tries < patience; tries++) {
      const one = await fight(kind, Chapter, { level: ID, ...nightOf(kind) });
      if (kind !== 'arena') one.isWon ? user.ghostWin() : user.ghostLose();
      yield one;
      if (one.isWon) return;
    }
  }

  for (const level of ConfigData.RebirthChallengeConfigs.valueList) {
    yield* pass(level);
    for (const boss of ConfigData.RebirthBossConfigs.filter(({ LevelID }) => LevelID === level.ID))
      yield await fight('boss', boss.Chapter, { boss: boss.BossMapId });
  }
}

/** Whoever is out of an arena leaves it. */
const secondsOf = ({ seconds, isWon, watched }: Outcome): number =>
  watched && !isWon ? watched.alive : seconds;
