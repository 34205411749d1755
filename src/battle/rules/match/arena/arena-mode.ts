/*
 * Runs a fight in which each enemy asks for a new camp, from filling the arena to the closing
 * poses. Enemies are drawn from the AI profiles of the map that CreateMapData() chose, so the map
 * must be set before them. IsGameOver() takes a death, puts the fallen at the front of rankArray
 * and decides whether the fight goes on; enemyCount must by then leave out an enemy who has just
 * died. PvpGameOver() adds the survivor, has the ranks worked out and moves to the next state,
 * while pose and camera run from the battle's queues.
 */
import { DelayAction } from '../../../../app/actions';
import { GetRandomInList } from '../../../../app/utils/random';
import { CareerType } from '../../../../data/config/career-type';
import { ConfigData } from '../../../../data/config/config-data';
import type { AIConfig } from '../../../../data/config/fighters';
import { arenaOf } from '../../../../data/config/maps';
import { GMConfig } from '../../../../data/records/gm-data';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { BehaviorTreeFactory } from '../../ai/behavior-tree-factory';
import { GameState } from '../../entity/game-state';
import { RoleType } from '../../entity/kinds';
import { BattleEntity } from '../../fighter/battle-entity';
import { BattleMode } from '../battle-mode';
import { CreateBoxData } from '../boxes';
import { PlayWinAction } from '../closing-poses';
import { CreatePropData, takeProps } from '../loot/props';
import { placeFighters } from '../places';
import { RandomString } from '../random-string';
import { WinCameraAction } from '../win-camera-action';

/** In the order in which they take turns among a map's profiles. */
const careers = [CareerType.Warrior, CareerType.Archer, CareerType.Wizard];

/** Seconds. */
const playersPose = 6;
const othersPose = 2;
const cameraDelay = 2;
/**
 * With the delay the camera arrives after 2 + 3 = 5 seconds, within the player's pose of 6.
 */
const cameraMove = 3;

/** Everyone for himself, until one is left. */
export class ArenaMode extends BattleMode {
  /**
   * PvpGameOver() moves on by a single state, so GameOver has to follow Fight.
   */
  protected override readonly states = [
    GameState.Prepare,
    GameState.GameStarAction,
    GameState.Fight,
    GameState.GameOver,
    GameState.Settlement,
  ];

  // ---- who fights

  protected override CreateBattleEntitysData(): void {
    const { battleData } = this;
    super.CreateBattleEntitysData();
    CreatePropData(battleData);
    CreateBoxData(battleData);
    placeFighters(battleData);
  }

  protected override CreateMapData(): void {
    super.CreateMapData();
    const { battlePrepareData, mapInfo, outside } = this.battleData;
    const { RebirthConfig, PVPLevel } = battlePrepareData;
    // A map named by RebirthConfig goes before the one that dan and PVPLevel lead to. An id that
    // is not in the table falls back to the first map.
    const map = RebirthConfig?.MapID ?? arenaOf(outside.appData.userInfo.Dan, PVPLevel);
    mapInfo.pvpConfig = ConfigData.mapConfigs.get(map) ?? ConfigData.mapConfigs.getByIndex(0);
  }

  override InitPlayerSkills(player: BattleEntity): void {
    super.InitPlayerSkills(player);
    this.InitProtectSkill(player);
  }

  /** Players of the lowest dans are protected. */
  private InitProtectSkill({ skillComponent }: BattleEntity): void {
    const dan = ConfigData.danConfigs.get(this.battleData.outside.appData.userInfo.Dan);
    // Skills and SkillLevels are read side by side, by index. A dan without an entry in the table
    // adds nothing.
    dan?.Skills.forEach((id, i) => {
      skillComponent.AddSkill(new SkillInfo(id, dan.SkillLevels[i]));
    });
  }

  protected override CreateOtherPlayerData(): void {
    for (let i = 0; i < this.battleData.mapInfo.enemyCount; i++) this.CreateEnemyData();
  }

  private CreateEnemyData(): void {
    const { battleData } = this;
    const profile = this.drawProfile();
    const name = RandomString.GetRandomName();
    const camp = battleData.campComponent.GetNewCamp();
    const enemy = new BattleEntity(profile.UseHeros[0]!, name, camp, battleData, profile, RoleType.Hero);
    this.InitAiCommonData(enemy);
    enemy.skillComponent.resetAICareerSkill();
    BehaviorTreeFactory.InitEnemyBehaviorTree(enemy);
  }

  private drawProfile(): AIConfig {
    const { battlePrepareData, mapInfo } = this.battleData;
    const { AI } = mapInfo.pvpConfig!;
    // A career set in GMConfig goes before the player's. One that is not in the list gives -1, and
    // then all profiles of the map stay in the draw.
    const career = careers.indexOf(GMConfig.AI_Career || battlePrepareData.careerType);
    // The profiles go Warrior, Archer, Wizard and round again: an Archer has index 1 and gets
    // those at 1, 4, 7 and so on. At least one must be there for the career. The draw is made anew
    // for each enemy, so two may share a profile.
    const able = career < 0 ? AI : AI.filter((_, at) => at % careers.length === career);
    return ConfigData.aiConfigs.get(GetRandomInList(able)!)!;
  }

  // ---- what happens

  override frameUpdate(): void {
    takeProps(this.battleData);
  }

  // ---- what ends it

  override IsGameOver(source: BattleEntity | null, target: BattleEntity): void {
    const { battleData } = this;
    // Deaths after the end do not alter the result, and doubles have no place in the ranking.
    if (battleData.state >= GameState.GameOver || target.isBunShin) return;
    const { playerInfo, rankArray, mapInfo } = battleData;
    const { enemyCount } = mapInfo;
    rankArray.unshift(target);
    if (target === playerInfo) {
      // The enemies still standing are all ahead of him: with 3 left he is 4th.
      battleData.Ranking = enemyCount + 1;
      // Two or more enemies can fight on without him, so he may be brought back. A single one has
      // already won.
      if (enemyCount > 1) this.PlayerRevive(source);
      else this.PvpGameOver();
    } else if (playerInfo.currentAttribute.IsAlive) {
      // While the player lives it ends when no enemy does. Once he is dead, the last branch ends
      // it as soon as one enemy is left, or none.
      if (enemyCount > 0) return;
      battleData.Ranking = 1;
      this.PvpGameOver();
    } else if (enemyCount <= 1) this.PvpGameOver();
  }

  private PvpGameOver(): void {
    const { battleData } = this;
    const { playerInfo, queue, rankArray } = battleData;
    const winner = battleData.entityComponent.GetWinPlayer();
    // Only the fallen are in rankArray so far, the latest first. The survivor must go in front of
    // them before CalcRank() gives out the ranks.
    if (winner) rankArray.unshift(winner);
    battleData.CalcRank();
    battleData.flowData.GoNextState();
    const isWon = winner === playerInfo;
    // If nobody has survived, the last to fall takes the pose.
    const poser = winner ?? rankArray[0]!;
    queue.addAction(new PlayWinAction(battleData, poser, isWon ? playersPose : othersPose));
    if (isWon) this.moveCamera();
  }

  private moveCamera(): void {
    const { mapInfo, parallelQueue, playerInfo } = this.battleData;
    const { winOffset } = mapInfo.cameraData;
    if (!winOffset) return;
    const move = () => {
      // Looked up when the delay is over and not before, so it is the camera of whoever is being
      // looked at by then.
      const { cameraComponent } = playerInfo.lookCompnent.lookEntity;
      parallelQueue.addAction(new WinCameraAction(cameraMove, null, () => {}, cameraComponent, winOffset));
    };
    // In parallelQueue it runs during the pose, which sits in the other queue, and not after it.
    parallelQueue.addAction(new DelayAction(cameraDelay, null, move));
  }

  protected override showRevive(source: BattleEntity | null): void {
    // A death without a source is shown with null in place of a name.
    this.battleData.ShowRevive(source?.nick ?? null);
  }
}
