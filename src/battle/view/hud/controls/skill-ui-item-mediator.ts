import { GetLangStr } from '../../../../app/language';
import { drawCd } from '../../../../app/utils/buttons';
import { ConfigData } from '../../../../data/config/config-data';
import type { SkillConfig } from '../../../../data/config/skills';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { engine } from '../../../../engine';
import { SlotType, WeaponSlot } from '../../../rules/entity/components/weapon-slot';
import { RoleType } from '../../../rules/entity/kinds';
import { BattleData } from '../../../rules/match/battle-data';
import { FightMediator } from '../fight/fight-mediator';
import { isGhostLocked, isStaggering, useSlotSkill } from './use-slot-skill';

/** Which slot each key casts. */
const keys: Record<string, SlotType> = {
  Space: SlotType.Attack,
  '1': SlotType.Skill_1,
  '2': SlotType.Skill_2,
  '3': SlotType.Skill_3,
  '4': SlotType.Assist,
};

/** Milliseconds for which a button says why it did nothing. */
const reasonTime = 900;

/** The button of one slot. The attack's button also hears the keys of all slots. */
export class SkillUIItemMediator extends FightMediator {
  private heldSkill: SkillInfo | null = null;

  constructor(private readonly slot: WeaponSlot) {
    super();
  }

  private get nodes() {
    const { view } = this;
    const index = this.slot.index as 0 | 1 | 2 | 3 | 4;
    return {
      button: view[`SkillBtn_${index}`],
      name: view[`skill${index}_name`],
      cover: view[`mask_${index}`],
      pie: view[`maskSprite_${index}`],
    };
  }

  override doInit(): Promise<void> {
    const { slot, battleData } = this;
    const { button } = this.nodes;
    this.listen(slot, WeaponSlot.CD_CHANGE, this.ChangeCDNomal);
    this.listen(slot, WeaponSlot.SKILL_CHANGE, this.onSkillChange);
    if (this.player.IsSameRoleType(RoleType.GhostMini))
      this.listen(battleData, BattleData.STATE_CHANGE, this.onSkillChange);
    button.on('down', this, (touch) => touch.stop());
    button.answersDown = true;
    this.app.touchSystem.Regist(this, button, this.onSkillAttackClick, 'SkillUIItem.useSkill');
    if (slot.index === SlotType.Attack) engine.keys.down.add(this.onKeyDown, this);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.onSkillChange();
    this.ChangeCDNomal();
    return super.doStart();
  }

  override doStop(): Promise<void> {
    engine.keys.down.remove(this.onKeyDown, this);
    engine.timers.clearAll(this);
    this.hold(null);
    return super.doStop();
  }

  private onSkillChange(): void {
    const { button, name } = this.nodes;
    const { skillInfo, orignSkill } = this.slot;
    this.hold(skillInfo);
    button.visible = name.visible = skillInfo !== null;
    if (!skillInfo) return;
    // the further steps of a chain of attacks look like the first
    const shown = skillInfo.skillConfig.Name || !orignSkill ? skillInfo.skillConfig : orignSkill.skillConfig;
    button.skin = this.app.assetSystem.LoadSkillIconAsset(shown.Icon);
    button.gray = !skillInfo.active || this.isGhostLocked();
    name.text = GetLangStr(nameOf(shown));
  }

  private isGhostLocked(): boolean {
    return this.player.IsSameRoleType(RoleType.GhostMini) && isGhostLocked(this.battleData, this.slot);
  }

  /** Hears when the skill on offer is opened or grows. */
  private hold(skill: SkillInfo | null): void {
    if (skill === this.heldSkill) return;
    this.heldSkill?.unregist(SkillInfo.SKILL_CHANGE, this);
    skill?.regist(SkillInfo.SKILL_CHANGE, this, this.onSkillChange);
    this.heldSkill = skill;
  }

  private ChangeCDNomal(): void {
    const { cover, pie } = this.nodes;
    drawCd(cover, pie, this.slot.cd, this.slot.maxCd);
  }

  private onSkillAttackClick(): void {
    if (isStaggering(this.battleData, this.slot)) this.sayWhy();
    this.useSlotSkill(this.slot);
  }

  /** In place of the name, as a line over the hero would only repeat what is seen there. */
  private sayWhy(): void {
    const { button, name } = this.nodes;
    button.gray = true;
    name.text = GetLangStr('SkillUIItem_stagger');
    engine.timers.clearAll(this);
    engine.timers.once(reasonTime, this, this.onSkillChange);
  }

  private onKeyDown(key: string): void {
    const slot = this.player.weaponComponent.slot[keys[key] ?? -1];
    if (slot && !this.app.layerSystem.isMasked) this.useSlotSkill(slot);
  }

  useSlotSkill(slot: WeaponSlot): void {
    useSlotSkill(this.app, this.battleData, slot);
  }
}

/** An upgraded skill keeps the name of the one it grew from. */
function nameOf({ Original, Name }: SkillConfig): string {
  return ConfigData.skillConfigs.get(Original)?.Name ?? Name;
}
