/*
 * Runs the hide-and-seek battle: it creates the king, the minis and their furniture, gives them
 * ghost skills, and decides when the fight is over. The setup fills battleData step by step, and
 * the helpers for fire, seating and tips read it from there. After that the frame update drives
 * the helpers, while the second update runs the clock in ghostData. The fight ends through a death
 * or through the clock, and both paths ask first whether the king has already won. Results and
 * offers are inserted into the flow as extra states.
 */
import { DelayAction } from '../../../../app/actions';
import { Constants } from '../../../../app/constants';
import { GetLangStr } from '../../../../app/language';
import { GetRandomInList } from '../../../../app/utils/random';
import { ConfigData } from '../../../../data/config/config-data';
import type { RoleConfig } from '../../../../data/config/fighters';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { Vector3 } from '../../../../engine/core/maths';
import { BehaviorTreeFactory } from '../../ai/behavior-tree-factory';
import { CampComponent } from '../../entity/components/camp-component';
import { GameState } from '../../entity/game-state';
import { CameraMoveType, RoleType } from '../../entity/kinds';
import { BattleEntity } from '../../fighter/battle-entity';
import { BattleMode } from '../battle-mode';
import { RandomString } from '../random-string';
import { FireGodEntity } from './fire-god-entity';
import { FirstNight } from './first-night';
import { furnish, placeGhosts } from './furniture';
import { GhostData } from './ghost-data';
import { GhostTipData } from './ghost-tip-data';
import { GhostTips } from './ghost-tips';
import { SeatedGhosts } from './seated-ghosts';

/** Seconds between the player's death and the result. */
const farewell = 3;

/** One ghost king hunts all ghost minis, who hide as furniture. The player is on either side. */
export class GhostMode extends BattleMode {
  /**
   * Revive, LookGhostMini, GhostKingWin and GhostKingLose are not in this row; they are inserted
   * when they happen. Settlement has to follow Fight, because endFight simply goes to the next
   * state.
   */
  protected override readonly states = [
    GameState.Prepare,
    GameState.GhostKingUp,
    GameState.GhostPrepare,
    GameState.GhostKingUnLock,
    GameState.Fight,
    GameState.Settlement,
  ];

  /**
   * Set in CreateBattleEntitysData and not in a constructor, so frameUpdate must not run before
   * the entities exist.
   */
  private fireGod!: FireGodEntity;
  private seated!: SeatedGhosts;
  private firstNight: FirstNight | null = null;

  private get map() {
    return this.battleData.battlePrepareData.GhostMapConfig!;
  }

  // ---- who fights

  protected override CreateBattleEntitysData(): void {
    // The order matters. Map data comes first, since the number of enemies and the furniture
    // depend on it. GhostData asks which side the player is on, so he must exist by then. furnish
    // compares the boxes with the number of players, and placeGhosts needs the king in bossInfo,
    // so both follow the creation of all ghosts. GhostTips registers with ghostData and therefore
    // comes after it.
    const { battleData } = this;
    this.CreateMapData();
    this.CreatePlayerData(battleData.battlePrepareData.roleType);
    this.CreateOtherPlayerData();
    battleData.ghostData = new GhostData(battleData);
    furnish(battleData);
    placeGhosts(battleData);
    this.fireGod = new FireGodEntity(battleData);
    this.seated = new SeatedGhosts(battleData);
    if (this.map.IsFirst) this.firstNight = new FirstNight(battleData);
    new GhostTips(battleData);
  }

  protected override CreateMapData(): void {
    super.CreateMapData();
    this.battleData.mapInfo.ghostConfig = this.map;
  }

  override CreatePlayerData(roleType: RoleType): void {
    super.CreatePlayerData(roleType);
    const { playerInfo } = this.battleData;
    // bossInfo is the king on either side: the player here, or else the ghost made in
    // CreateGhostKingData.
    if (roleType === RoleType.GhostKing) this.battleData.bossInfo = playerInfo;
    playerInfo.campElementComponent.Camp = CampComponent.getCampByGhostType(roleType);
    playerInfo.modelComponent.roleConfig = this.ghostRowOf(playerInfo);
  }

  protected override CreateOtherPlayerData(): void {
    const { battlePrepareData, mapInfo } = this.battleData;
    if (battlePrepareData.isGhostMini) this.CreateGhostKingData();
    // The computer's king takes one of the enemy places. With an enemyCount of 5, a mini meets one
    // king and 4 other minis, and a king meets 5 minis; both make six ghosts.
    const minis = battlePrepareData.isGhostMini ? mapInfo.enemyCount - 1 : mapInfo.enemyCount;
    for (let i = 0; i < minis; i++) this.CreateAGhostMini();
  }

  private CreateGhostKingData(): void {
    const king = this.createGhost(this.map.KingAI, GetLangStr('GhostKing'), RoleType.GhostKing);
    this.battleData.bossInfo = king;
    this.InitAiCommonData(king);
    BehaviorTreeFactory.InitGhostKingBehaviorTree(king);
  }

  /** The ghost king can sense those of the computer from the start. */
  private CreateAGhostMini(): void {
    const profile = GetRandomInList(this.map.GhostAI)!;
    const mini = this.createGhost(profile, RandomString.GetRandomName(), RoleType.GhostMini);
    // The player is not added here when he is a mini. GhostTips adds him once addToListTime has
    // run down to zero.
    this.battleData.entityComponent.addTipPlayer(mini);
    this.InitAiCommonData(mini);
    mini.skillComponent.resetAICareerSkill();
    BehaviorTreeFactory.InitGhostMiniBehaviorTree(mini);
  }

  private createGhost(profileId: number, nick: string, roleType: RoleType): BattleEntity {
    // The profile must exist and name at least one hero; the first one is used.
    const profile = ConfigData.ghostAIConfig.get(profileId)!;
    const camp = CampComponent.getCampByGhostType(roleType);
    return new BattleEntity(profile.UseHeros[0]!, nick, camp, this.battleData, profile, roleType);
  }

  // ---- what they know: no hero's casts, but what heroes are and wear counts

  override getAllPlayerSkill(player: BattleEntity): SkillInfo[] {
    return this.toGhostSkills(super.getAllPlayerSkill(player), player);
  }

  override getAllAiSkill(entity: BattleEntity): SkillInfo[] {
    return this.toGhostSkills(super.getAllAiSkill(entity), entity);
  }

  private toGhostSkills(skills: readonly SkillInfo[], ghost: BattleEntity): SkillInfo[] {
    // Passive skills keep their place before those of the ghost's own row, which replace whatever
    // the hero would have in his slots.
    const passive = skills.filter(({ skillConfig }) => skillConfig.IsNotSlotSkill);
    return [...passive, ...this.ghostRowOf(ghost).getSkillInfos()];
  }

  private ghostRowOf({ roleType }: BattleEntity): RoleConfig {
    // The king's row depends on the map, while all minis share one.
    const id = roleType === RoleType.GhostKing ? this.map.RoleId : Constants.GhostMiniId;
    return ConfigData.roleConfig.get(id)!;
  }

  override InitAISkills(entity: BattleEntity): void {
    super.InitAISkills(entity);
    // The levels are cleared before those of the profile are added; the other way round the added
    // ones would be lost.
    entity.skillComponent.resetCareerSkillLevel();
    entity.skillComponent.AddAICareerSkillLevel(entity.aIConfig!.SkillCount);
  }

  // ---- what happens

  /** The ghost king begins below the floor. */
  override createFlowData(isAdWipe: boolean): void {
    super.createFlowData(isAdWipe);
    const { modelComponent } = this.battleData.bossInfo!;
    // Only the model is lowered, by 4; the king's position in the battle stays where placeGhosts
    // has put him. bossInfo must be set by now.
    modelComponent.modelPos = new Vector3(0, -4, 0);
    modelComponent.commit();
  }

  override frameUpdate(delta: number): void {
    this.fireGod.frameUpdate(delta);
    this.seated.frameUpdate(delta);
    this.firstNight?.frameUpdate(delta);
  }

  override secondUpdate(): void {
    super.secondUpdate();
    const { battleData } = this;
    if (battleData.isNotThisState(GameState.Fight) || battleData.entityComponent.isPause) return;
    // Asked before the clock moves, so if the last mini fades in the final second, the king wins
    // instead of running out of time.
    if (this.isKingsWin()) return;
    const ghostData = battleData.ghostData!;
    // This also counts down to the moment when the king senses the player, and sets off the tips
    // of this second.
    ghostData.subTime(1);
    ghostData.commit();
    if (ghostData.TimeOver) this.timeOut();
  }

  private timeOut(): void {
    const { battleData } = this;
    const { flowData } = battleData;
    // A mini's side has won when time is up. A king is offered more time once: the first time
    // reviveTimes goes from 0 to 1, and the next time he gets LookGhostMini instead.
    if (battleData.battlePrepareData.isGhostMini) {
      battleData.GhostTipData.addTip(GhostTipData.GameOver, true);
      battleData.playerInfo.cameraComponent.moveType = CameraMoveType.Moment;
      flowData.insertState(GameState.GhostKingLose);
    } else if (battleData.reviveTimes > 0) flowData.insertState(GameState.LookGhostMini);
    else {
      flowData.insertState(GameState.Revive);
      battleData.reviveTimes += 1;
      battleData.showGhostKingAddTime();
      battleData.commit();
    }
  }

  // ---- what ends it

  /** Asked at every death, and every second, as doubles that fade die by nobody's hand. */
  private isKingsWin(): boolean {
    // More than a question: a yes also inserts GhostKingWin, so callers must stop there. If the
    // player is a mini the answer is no, even with no mini left, and IsGameOver settles that case.
    const { battlePrepareData, entityComponent, flowData } = this.battleData;
    if (battlePrepareData.isGhostMini || entityComponent.getAliveGhostMiniCount() > 0) return false;
    flowData.insertState(GameState.GhostKingWin);
    return true;
  }

  override IsGameOver(source: BattleEntity | null, target: BattleEntity): void {
    const { battleData } = this;
    // Outside the fight the outcome is already on its way, and a late death must not insert
    // another state.
    if (battleData.isNotThisState(GameState.Fight) || this.isKingsWin()) return;
    // From here on only the death of a player who is a mini counts; other minis may be caught
    // without ending anything.
    if (!battleData.battlePrepareData.isGhostMini || battleData.IsNotPlayer(target)) return;
    // The offer needs somebody still hiding and is made only while reviveTimes is 0. Otherwise his
    // death decides the battle.
    if (battleData.reviveTimes === 0 && battleData.entityComponent.getAliveGhostMiniCount() > 0) {
      battleData.flowData.insertState(GameState.Revive);
      this.PlayerRevive(source);
      return;
    }
    // The decision is known at once, but the state stays Fight during the farewell, so the clock
    // runs on.
    battleData.isDecided = true;
    battleData.queue.addAction(new DelayAction(farewell, this, this.endFight));
  }

  /** Time may have run out meanwhile. */
  private endFight(): void {
    // If he is caught with 2 seconds left, timeOut has inserted GhostKingLose before the farewell
    // of 3 is over, and another step would push the flow past it.
    if (this.battleData.isThisState(GameState.Fight)) this.battleData.flowData.GoNextState();
  }

  protected override showRevive(): void {
    // This is the mini's offer; the king's is shown by timeOut through showGhostKingAddTime.
    this.battleData.showGhostMiniRevive();
  }
}
