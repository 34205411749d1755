import { drawFrom } from '../../../app/utils/random';
import { GMConfig } from '../../../data/records/gm-data';
import { GameState } from '../entity/game-state';
import { RoleType } from '../entity/kinds';
import type { BattleEntity } from '../fighter/battle-entity';
import { SafeAreaEntity } from './arena/safe-area-entity';
import { DamageComponent } from './damage-component';
import { FighterSetup } from './fighter-setup';
import { FlowData } from './flow-data';
import { renewProps } from './loot/props';
import { MapInfo } from './map-info';

/** What makes a kind of battle: who fights, what happens as time passes, and what ends it. */
export abstract class BattleMode extends FighterSetup {
  /** What the battle walks through. */
  protected abstract readonly states: readonly GameState[];

  /** Makes everything that the battle begins with. */
  prepare(): void {
    const { battleData } = this;
    battleData.reset();
    battleData.currentBattleCount += 1;
    battleData.mode = this;
    battleData.damageComponent = new DamageComponent(battleData);
    drawFrom(battleData.random, () => this.CreateBattleEntitysData());
    this.createSafeArea();
  }

  /** It shrinks in the arena only, but those who flee keep within it everywhere. */
  private createSafeArea(): void {
    const { entityComponent } = this.battleData;
    const safeArea = new SafeAreaEntity(this.battleData);
    safeArea.addToHit(entityComponent.players);
    entityComponent.safeAreaEntity = safeArea;
  }

  // ---- who fights

  protected CreateBattleEntitysData(): void {
    this.CreateMapData();
    this.CreatePlayerData(RoleType.Hero);
    this.CreateOtherPlayerData();
  }

  protected CreateMapData(): void {
    const { battleData } = this;
    const mapInfo = new MapInfo(battleData);
    mapInfo.totalEnemyCount = GMConfig.AI_COUNT || battleData.battlePrepareData.roleCount - 1;
    mapInfo.enemyCount = mapInfo.totalEnemyCount;
    battleData.mapInfo = mapInfo;
  }

  protected abstract CreateOtherPlayerData(): void;

  // ---- what happens

  createFlowData(isAdWipe: boolean): void {
    const { battleData } = this;
    const flow = new FlowData(battleData);
    const isWithoutChoice = battleData.isNotSelectSkill(isAdWipe);
    for (const state of this.states) {
      if (state !== GameState.Prepare || !isWithoutChoice) flow.addState(state);
    }
    battleData.flowData = flow;
    if (isWithoutChoice) this.openCareerSkills();
  }

  /** Whoever is spared the choice before the fight has what it offers. */
  private openCareerSkills(): void {
    const { skillComponent } = this.battleData.playerInfo;
    skillComponent.addAllCareerSkillLevel();
    for (let skill = skillComponent.GetFirstLockedCareerCastSkill(); skill; ) {
      skillComponent.activeSkill(skill.skillConfig.ID);
      skill = skillComponent.GetFirstLockedCareerCastSkill();
    }
    skillComponent.commit();
  }

  /** After everyone has had his frame. */
  frameUpdate(_delta: number): void {}

  secondUpdate(): void {
    renewProps(this.battleData);
  }

  // ---- what ends it

  /** Somebody has died, by nobody's hand if there is no source. */
  abstract IsGameOver(source: BattleEntity | null, target: BattleEntity): void;

  /** Offers the player to come back. */
  PlayerRevive(source: BattleEntity | null): void {
    this.battleData.reviveTimes += 1;
    this.showRevive(source);
    this.battleData.commit();
  }

  protected abstract showRevive(source: BattleEntity | null): void;
}
