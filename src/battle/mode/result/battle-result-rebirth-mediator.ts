/*
 * Shows the result of a campaign level and offers two ways on, which depend on whether the player
 * won. The buttons stay hidden while the experience bar fills. The end of the bar asks for them
 * itself, as there is no chest here to do it.
 */
import { GetLangStr } from '../../../app/language';
import { JumpType } from '../../../data/config/jump-type';
import { createView } from '../../../engine/ui';
import { goToLobby } from '../../../services/navigation/go-to-lobby';
import { ResultMediator } from './result-mediator';

/**
 * Each name is also the end of a button's name, a text's name and a language key, so a new way
 * needs all three.
 */
const ways = ['continue', 'again', 'toLobby', 'addFighting'] as const;
/** Seconds. */
const barTime = 1;

/** The result of a campaign level, with the ways to the next one or to more strength. */
export class BattleResultRebirthMediator extends ResultMediator {
  readonly view = createView('BattleResult/BattleRsltRebirth');
  protected readonly titles = ['shilian_victory', 'shilian_defeat'] as const;

  override doInit(): Promise<void> {
    const { view } = this;
    for (const way of ways) {
      // Four buttons share two handlers: two return to the campaign map, the others go to the
      // lobby.
      const isToMap = way === 'continue' || way === 'again';
      const go = isToMap ? this.OnBtnContinueClick : this.OnBtnAddFightClick;
      this.app.touchSystem.Regist(this, view[`btn_${way}`], go, 'BattleResult.continue');
      view[`text_${way}`].text = GetLangStr(`BattleResultRebirth_${way}`);
      view[`btn_${way}`].visible = false;
    }
    // The rule is shown only after a defeat.
    view.text_rule.visible = !this.outcome.isWin;
    return super.doInit();
  }

  protected RunRsltQueue(): void {
    const { system, systemData } = this;
    const end = () => {
      systemData.showButton();
      systemData.commit();
    };
    // levelUp is called for a level gained on the way, end when the bar has finished.
    system.AddAction2Queue(this.expBar.fill(barTime, () => this.levelUp(), end));
  }

  protected ShowBtn(): void {
    const { view, outcome, app } = this;
    // A win offers the next level or the lobby, a defeat another try or more strength.
    const [toMap, toLobby] = outcome.isWin
      ? (['continue', 'toLobby'] as const)
      : (['again', 'addFighting'] as const);
    // the tutorial goes on in the lobby
    const { inGuide } = app.appData.guideData;
    view[`btn_${toMap}`].visible = !inGuide;
    view[`btn_${toLobby}`].visible = true;
    // During the tutorial the way to the map is hidden, so the one to the lobby stands alone in
    // the middle.
    if (inGuide) view[`btn_${toLobby}`].centerX = 0;
  }

  private OnBtnContinueClick(): void {
    this.leave(() => this.app.jumpSystem.JumpByJumpType(JumpType.Rebirth));
  }

  private OnBtnAddFightClick(): void {
    this.leave(() => goToLobby(this.app));
  }
}
