import { GetLangStr } from '../../../../app/language';
import type { Button, Label, UINode } from '../../../../engine/ui';
import { AdSystem } from '../../../../services/ads/ad-system';
import { GameState } from '../../../rules/entity/game-state';
import { ReviveScreen } from './revive-screen';

type OfferView = UINode &
  Record<'text_btn' | 'text_tips' | 'text_skillName', Label> &
  Record<'btn_ad' | 'btn_continue', Button>;

/** Hide-and-seek stands still until the player has chosen. */
export abstract class GhostOffer extends ReviveScreen {
  abstract override readonly view: OfferView;
  /** With which the keys of its texts begin. */
  protected abstract readonly textKey: string;
  protected abstract readonly code: string;

  override doInit(): Promise<void> {
    const { view, app, textKey } = this;
    view.text_btn.text = GetLangStr(`${textKey}_ad`);
    view.text_tips.text = GetLangStr(`${textKey}_tips`);
    view.text_skillName.text = GetLangStr(`${textKey}_skillName`);
    app.touchSystem.Regist(this, view.btn_ad, () => {}, 'Revive.Ad', this.reviveCallBack);
    app.touchSystem.Regist(this, view.btn_continue, this.ClickContinue, 'Revive.continue');
    return super.doInit();
  }

  private reviveCallBack(result: number): void {
    this.report(this.code);
    if (this.isStopped() || result <= AdSystem.CLOSED) return;
    this.tellIfExempt(result);
    this.saveUserInfo();
    this.battleData.flowData.insertState(GameState.Fight);
    this.give();
    this.close();
  }

  private ClickContinue(): void {
    if (this.isStopped()) return;
    this.GameOver();
    this.close();
  }

  /** The battle goes on, now that it is a fight again. */
  protected abstract give(): void;
  protected abstract GameOver(): void;
}
