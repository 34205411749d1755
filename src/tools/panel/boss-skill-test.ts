/*
 * Shows a panel whose four slot buttons make a fighter of the running battle cast a skill, and
 * whose cooldown button switches a huge reduction on and off. Slot and cooldown presses look the
 * fighter up afresh through `entity`, so the typed number and the battle may change in between. A
 * slot press sets the target, casts, and then queues the steps that follow the skill. Without a
 * battle these presses do nothing.
 */
import { AppLog } from '../../app/app-log';
import { drawFrom } from '../../app/utils/random';
import { BattleType } from '../../battle/rules/entity/kinds';
import type { BattleEntity } from '../../battle/rules/fighter/battle-entity';
import { SkillUtils } from '../../battle/rules/skill/skill-utils';
import { SkillType } from '../../data/config/skill-codes';
import type { SkillInfo } from '../../data/stats/skill-info';
import { createView } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { battleOf } from './desk';
import type { GMSystem } from './gm-system';

const slots = [0, 1, 2, 3] as const;
/** More steps than any skill has: it leads back into itself. */
const longestChain = 10;
/** Of cooldowns next to nothing is left. */
const noCooldown = 1_000_000;

/** Lets any fighter cast what his slots hold, whatever his cooldowns say. */
export class BossSkillTest extends ScreenMediator<GMSystem> {
  readonly view = createView('GM/BossSkillTest');

  override doInit(): Promise<void> {
    const { view, app } = this;
    for (const slot of slots)
      app.touchSystem.Regist(this, view[`boss_skill_${slot}`], () => this.UseSkill(slot));
    app.touchSystem.Regist(this, view.btn_noCd, this.OnClickNoCd);
    app.touchSystem.Regist(this, view.btn_close, () => this.system.removeBean(this));
    return super.doInit();
  }

  protected override place(): void {
    this.app.layerSystem.addToTopLayer(this.view);
  }

  /** The fighter of the typed number. Without one it is the boss, or the player's hero where there is none. */
  private get entity(): BattleEntity | undefined {
    const battle = battleOf(this.app);
    if (!battle) return undefined;
    const index = Number.parseInt(this.view.roleIndex.text, 10);
    const { players } = battle.entityComponent;
    // An empty field parses to NaN, which fails this comparison and so leads to the default below.
    // With 4 players, 3 picks the last one, and 4 leads to the default too.
    if (index < players.length) return players[index];
    return battle.IsThisBattleType(BattleType.PvP) ? battle.playerInfo : battle.bossInfo;
  }

  private UseSkill(index: number): void {
    const { entity } = this;
    const slot = entity?.weaponComponent.slot[index];
    const skill = slot?.skillInfo;
    // Cooldowns are not looked at here, but `isCanCastSkill` still has its say. An empty slot, or
    // no fighter at all, ends here as well.
    if (!entity?.statusComponent.isCanCastSkill || !slot || !skill) return;
    drawFrom(entity.battleData.random, () => {
      // The target has to be set before the cast.
      SkillUtils.SetSkillTarget(skill, entity.moveComponent, entity.battleData.entityComponent, entity);
      entity.Cast(slot, skill);
    });
    this.AddCachSkill(skill, entity);
  }

  /** The further steps follow by themselves. */
  private AddCachSkill(first: SkillInfo, entity: BattleEntity): void {
    for (let skill: SkillInfo | null = first; skill; ) {
      const { SkillType: type, NextStepId } = skill.skillConfig;
      if (type === SkillType.normal || !NextStepId) return;
      skill = entity.skillComponent.GetSkillByConfigId(NextStepId);
      if (!skill) return;
      entity.AddToCacheOrder(skill);
      // Checked after adding, and on the whole queue: if it was empty before, the eleventh step
      // ends the loop. Without this, a step that names itself as the next one would keep the loop
      // running forever.
      if (entity.cacheOrders.length > longestChain) {
        AppLog.error(` 无限循环技能 ${skill.id}`);
        return;
      }
    }
  }

  private OnClickNoCd(): void {
    const reduction = this.entity?.attributeComponent.cdReduceRate;
    // Works as a switch: from 0 a press goes to 1,000,000, and the next one finds that value and
    // goes back to 0.
    if (reduction) reduction.buffValue = reduction.buffValue < noCooldown ? noCooldown : 0;
  }
}
