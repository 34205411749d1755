import { GuideStep } from '../../../../data/guide-step';
import { LookComponent } from '../../../rules/entity/components/look-component';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType, RoleType } from '../../../rules/entity/kinds';
import { BattleData } from '../../../rules/match/battle-data';
import { FightMediator } from '../fight/fight-mediator';
import { SkillUIItemMediator } from './skill-ui-item-mediator';

/** The skill buttons. In hide-and-seek it also says when the player can steer. */
export class SkillUIMediator extends FightMediator {
  override doInit(): Promise<void> {
    for (const slot of this.player.weaponComponent.slot)
      this.system.addMediator(new SkillUIItemMediator(slot));
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnStateChange);
    this.listen(this.player.lookCompnent, LookComponent.LOOK_ENTITY_CHANGE, this.OnLookEntityChange);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.OnLookEntityChange();
    return super.doStart();
  }

  private OnStateChange(): void {
    this.OnLookEntityChange();
    const { appData, guideSystem } = this.app;
    const isFight = this.battleData.isThisState(GameState.Fight);
    if (isFight && appData.guideData.isInStep(GuideStep.Attack)) guideSystem.guideRun();
  }

  /** Whoever watches somebody else can only turn the camera. */
  private OnLookEntityChange(): void {
    const { battleData, player, view } = this;
    if (battleData.IsNotBattleType(BattleType.Ghost)) return;
    const { lookEntity } = player.lookCompnent;
    const isFight = battleData.isThisState(GameState.Fight);
    const isMini = lookEntity.IsSameRoleType(RoleType.GhostMini);
    if (!isMini && lookEntity.IsNotRoleType(RoleType.GhostKing)) return;
    const isOpen = isFight || (isMini && battleData.isThisState(GameState.GhostPrepare));
    const canAct = isOpen && (isMini || lookEntity === player);
    view.JoystickRight.visible = isOpen;
    view.Joystick.visible = canAct;
    view.Joy_skill.visible = canAct;
  }
}
