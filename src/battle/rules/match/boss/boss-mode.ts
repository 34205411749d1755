import { GetRandomInList } from '../../../../app/utils/random';
import { ConfigData } from '../../../../data/config/config-data';
import type { BossMapConfig } from '../../../../data/config/maps';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { BehaviorTreeFactory } from '../../ai/behavior-tree-factory';
import { CampComponent } from '../../entity/components/camp-component';
import { GameState } from '../../entity/game-state';
import { RoleType } from '../../entity/kinds';
import { BattleEntity } from '../../fighter/battle-entity';
import { BattleMode } from '../battle-mode';
import { BoxRevival, CreateBoxData } from '../boxes';
import { BossDeadAction } from '../closing-poses';
import { DropBossItems } from '../loot/drops';
import { placeFighters } from '../places';
import { RandomString } from '../random-string';
import { BossComes, BossFalls, Cheer } from './boss-scenes';

const closingPose = 5;

/** The player and his mates against one boss. Nobody loses; who hurts the boss most earns most. */
export class BossMode extends BattleMode {
  protected override readonly states = [
    GameState.BossShow,
    GameState.Prepare,
    GameState.GameStarAction,
    GameState.Fight,
    GameState.Settlement,
  ];
  private readonly boxRevival = new BoxRevival(this.battleData);

  // ---- who fights

  protected override CreateBattleEntitysData(): void {
    const { battleData } = this;
    const { entityComponent, damageStatisticComponent } = battleData;
    super.CreateBattleEntitysData();
    CreateBoxData(battleData);
    placeFighters(battleData);
    damageStatisticComponent.InitData(entityComponent.players, battleData.bossInfo!);
  }

  protected override CreateMapData(): void {
    super.CreateMapData();
    this.battleData.mapInfo.pveConfig = this.map;
  }

  private get map(): BossMapConfig {
    return ConfigData.bossMapConfigs.get(this.battleData.battlePrepareData.BossMapId)!;
  }

  protected override CreateOtherPlayerData(): void {
    this.CreateBossData();
    for (let i = 0; i < this.battleData.mapInfo.enemyCount; i++) this.CreateMateData();
  }

  private CreateBossData(): void {
    const { battleData, map } = this;
    const profile = ConfigData.bossAiConfigs.get(map.BossAI)!;
    const boss = new BattleEntity(
      map.RoleId,
      'Boss',
      CampComponent.BossCamp,
      battleData,
      profile,
      RoleType.Boss,
    );
    battleData.bossInfo = boss;
    this.InitAiCommonData(boss);
    BehaviorTreeFactory.InitBossBehaviorTree(boss);
  }

  private CreateMateData(): void {
    const { battleData, map } = this;
    const profile = ConfigData.bossAiConfigs.get(GetRandomInList(map.BossAIPlayer)!)!;
    const name = RandomString.GetRandomName();
    const camp = battleData.playerInfo.campElementComponent.Camp!;
    const mate = new BattleEntity(profile.UseHeros[0]!, name, camp, battleData, profile, RoleType.Hero);
    this.correctSkill(mate, map);
    this.InitAiCommonData(mate);
    mate.skillComponent.resetAICareerSkill();
    BehaviorTreeFactory.InitMateBehaviorTree(mate);
  }

  /** Mates help a player most whose power is a little above what the boss asks for. */
  private correctSkill({ skillComponent }: BattleEntity, map: BossMapConfig): void {
    const hero = this.battleData.outside.appData.roleData.GetRoleById(this.GetRoleId());
    const ratio = (hero?.fightNow ?? 0) / map.RecommendCE;
    const index = Math.max(
      0,
      map.UnderRecommendCE.findIndex((limit) => ratio <= limit),
    );
    skillComponent.AddSkill(new SkillInfo(map.CorrectionSkills[index]!, map.CorrectionSkillLevels[index]));
  }

  // ---- what happens

  override createFlowData(isAdWipe: boolean): void {
    super.createFlowData(isAdWipe);
    this.battleData.parallelQueue.addAction(new BossComes(this.battleData.bossInfo!));
  }

  override frameUpdate(delta: number): void {
    this.boxRevival.frameUpdate(delta);
  }

  override secondUpdate(): void {
    super.secondUpdate();
    this.boxRevival.secondUpdate();
  }

  // ---- what ends it

  override IsGameOver(source: BattleEntity | null, target: BattleEntity): void {
    const { battleData } = this;
    if (target === battleData.playerInfo && !battleData.hasBossFallen) this.PlayerRevive(source);
    if (target !== battleData.bossInfo) return;
    if (source) {
      DropBossItems(source, target);
      battleData.ShowKillBossTip(source.nick);
    }
    battleData.BossFalls();
    battleData.commit();
    battleData.queue.addAction(new BossDeadAction(battleData, battleData.playerInfo, closingPose, false));
    battleData.parallelQueue.addAction(new BossFalls(target));
    this.cheer();
  }

  /** The player does so even if he lay dead. */
  private cheer(): void {
    const { parallelQueue, entityComponent, bossInfo, playerInfo } = this.battleData;
    for (const fighter of entityComponent.players)
      if (fighter === playerInfo || (fighter !== bossInfo && fighter.currentAttribute.IsAlive))
        parallelQueue.addAction(new Cheer(fighter));
  }

  protected override showRevive(): void {
    this.battleData.ShowBossRevive();
  }
}
