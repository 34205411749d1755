import { AppLog } from '../../../app/app-log';
import type { BaseApp } from '../../../app/base-app';
import { HasDay } from '../../../app/utils/calendar';
import { GetRandomInList, GetRandomNumber } from '../../../app/utils/random';
import {
  type RebirthBossConfig,
  type RebirthChallengeConfig,
  RebirthGameType,
} from '../../../data/config/campaign';
import { CareerType } from '../../../data/config/career-type';
import { ConfigData } from '../../../data/config/config-data';
import type { WeaponSkinTrialConfig } from '../../../data/config/items';
import { Tunable, tunable } from '../../../data/config/tunables';
import { SaveLobbyEntryDataCmd } from '../../../data/records/save-cmds';
import { BattleType, RoleType } from '../../rules/entity/kinds';
import { BattlePrepareData } from '../../rules/match/battle-prepare-data';
import { sensedAfter } from '../../rules/match/ghost/sensed-after';
import { BattleModelSystem } from './battle-model-system';
import { type BattleKind, Launcher } from './launcher';
import { drawTrial, lockedTrials } from './skin-trial';
import { WeaponSkinTrialSystem, WeapSkinTrialData } from './weapon-skin-trial-system';

/** By how often the player has fought, the lobby opens entries. */
const counters = {
  BattlePvPStage: 'io_game_count',
  BattlePvPRebirthStage: 'io_game_count',
  BattleGhostStage: 'ghost_game_count',
  BattleGhostRebirthStage: 'ghost_game_count',
  BattleBossStage: null,
} as const satisfies Record<BattleKind, unknown>;

/** Makes a battle out of what the player has chosen. */
export class BattlePrepareSystem {
  /** Of the latest arena, until the next one is chosen. */
  battlePrepareData: BattlePrepareData | null = null;
  private readonly launcher: Launcher;

  constructor(private readonly app: BaseApp) {
    this.launcher = new Launcher(app);
  }

  /** Lets battles begin faster. Never fails. */
  prefetch(): Promise<void> {
    return this.launcher.prefetch();
  }

  // ---- the campaign

  /** Starts a level of the campaign. */
  RebirthBattle(level: RebirthChallengeConfig): void {
    this.app.cpsSystem.EventRequest(`RebirthStage_${level.ID}`);
    if (level.GameType === RebirthGameType.PVP) this.RebirthPvp(level);
    if (level.GameType === RebirthGameType.GhostKing) this.BattleGhostRebirth(RoleType.GhostKing, level);
    if (level.GameType === RebirthGameType.GhostMini) this.BattleGhostRebirth(RoleType.GhostMini, level);
  }

  RebirthPvp(level: RebirthChallengeConfig): void {
    this.battlePrepareData = newBattle(BattleType.PvP, { careerType: CareerType.All, RebirthConfig: level });
    this.launch('BattlePvPRebirthStage', this.battlePrepareData);
  }

  BattleGhostRebirth(roleType = RoleType.GhostKing, level: RebirthChallengeConfig): void {
    const battle = newBattle(BattleType.Ghost, { roleType, GhostMapId: level.MapID, RebirthConfig: level });
    this.playGhost('BattleGhostRebirthStage', battle);
  }

  /** Fights a boss of the secret realm. `giveBack` returns what was paid, should the battle not begin. */
  RebirthMijing(boss: RebirthBossConfig, giveBack?: () => void): void {
    const battle = newBattle(BattleType.Boss, { RebirthBossConfig: boss, BossMapId: boss.BossMapId });
    this.app.cpsSystem.EventRequest(`RebirthBoss_${boss.ID}`);
    this.launch('BattleBossStage', battle, giveBack);
  }

  // ---- the arena

  /** Leads to an arena battle outside the campaign. */
  BattelPvP(): void {
    this.prepareArena();
    this.CheckBattleModel();
  }

  /** The fight for the next dan may take several battles. */
  prepareArena(): BattlePrepareData {
    const { Dan, DanStar } = this.app.appData.userInfo;
    const dan = ConfigData.danConfigs.get(Dan);
    const isPromotion = dan?.Star === DanStar;
    const battleCount = isPromotion ? Math.max(dan.LevelUpBattleCount, 1) : 1;
    this.battlePrepareData = newBattle(BattleType.PvP, { battleCount });
    return this.battlePrepareData;
  }

  CheckBattleModel(): void {
    if (this.IsOpenBattleModel()) {
      this.app.stage!.addSystem(new BattleModelSystem(), this.battlePrepareData);
    } else this.CheckWeaponSkinTrail();
  }

  /** The kinds of arenas open on a later day. */
  IsOpenBattleModel(): boolean {
    const { guideData, userInfo } = this.app.appData;
    const days = HasDay(new Date(), new Date(userInfo.registTime));
    return !guideData.inGuide && days >= tunable(Tunable.BattleModeDay) - 1;
  }

  /** Goes on to the battle, now and then by way of a weapon skin that can be tried. */
  CheckWeaponSkinTrail(): void {
    if (this.IsWeaponSkinTrail() && !this.app.appData.guideData.inGuide) {
      this.app.stage!.addSystem(
        new WeaponSkinTrialSystem(),
        new WeapSkinTrialData(this.getWeaponSkinTrialConfig()!),
      );
    } else this.StartGame();
  }

  IsWeaponSkinTrail(): boolean {
    return GetRandomNumber(1, 101) < tunable(Tunable.SkinTrialChance) && this.haveUnlockWeaponSkin();
  }

  haveUnlockWeaponSkin(): boolean {
    return lockedTrials(this.app.appData).length > 0;
  }

  getWeaponSkinTrialConfig(): WeaponSkinTrialConfig | undefined {
    return drawTrial(this.app.appData);
  }

  StartGame(): void {
    if (!this.battlePrepareData) {
      AppLog.error('错误 battlePrepareData 未赋值');
      return;
    }
    this.launch('BattlePvPStage', this.battlePrepareData);
  }

  // ---- hide-and-seek

  /** Starts hide-and-seek outside the campaign. */
  BattleGhost(roleType = RoleType.GhostKing): void {
    const battle = newBattle(BattleType.Ghost, { roleType, GhostMapId: this.getGhostMapId() });
    this.playGhost('BattleGhostStage', battle);
  }

  private playGhost(kind: 'BattleGhostStage' | 'BattleGhostRebirthStage', battle: BattlePrepareData): void {
    battle.prepareHunt(this.getAddTipListTime(battle));
    this.launch(kind, battle);
  }

  getGhostMapId(): number {
    const { Dan } = this.app.appData.userInfo;
    const maps = ConfigData.ghostMapConfigs.filter((map) => map.Dan === Dan);
    return (GetRandomInList(maps) ?? ConfigData.ghostMapConfigs.valueList[0]!).ID;
  }

  getAddTipListTime({ GhostMapConfig }: BattlePrepareData): number {
    return sensedAfter(this.app.appData.userInfo, GhostMapConfig!.AttackPlayerTime);
  }

  private launch(kind: BattleKind, battle: BattlePrepareData, giveBack = () => {}): void {
    if (this.launcher.isStarting) {
      giveBack();
      return;
    }
    const counter = counters[kind];
    if (counter) {
      this.app.appData.lobbyEntryData[counter] += 1;
      void new SaveLobbyEntryDataCmd(this.app).send();
    }
    void this.launcher.launch(kind, battle, giveBack);
  }
}

function newBattle(battleType: BattleType, choice: Partial<BattlePrepareData>): BattlePrepareData {
  const roleCount = tunable(Tunable.Fighters);
  return Object.assign(new BattlePrepareData(), { battleType, roleCount }, choice);
}

declare module '../../../app/services' {
  interface Services {
    battlePrepareSystem: BattlePrepareSystem;
  }
}
