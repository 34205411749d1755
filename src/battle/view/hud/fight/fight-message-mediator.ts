import { DelayAction } from '../../../../app/actions';
import { BattleType } from '../../../rules/entity/kinds';
import { MessageComponent } from '../../../rules/match/message-component';
import { FightMediator } from './fight-mediator';
import { StepAside } from './step-aside';

/** Seconds for which lines that wait let the shown ones stand. */
const pause = 2;
const look = {
  width: 444,
  font: 'TitleFont',
  color: '#ffffff',
  size: 22,
  stroke: 3,
  strokeColor: '#003d5a',
};

/** Who beat whom, the latest news last. */
export class FightMessageMediator extends FightMediator {
  private nextLines: DelayAction<this> | undefined;
  private news: StepAside | undefined;

  override doInit(): Promise<void> {
    const { view, battleData } = this;
    view.image_MessageBg.visible = battleData.IsThisBattleType(BattleType.PvP);
    view.list_kilMessage.renderHandler = ({ html_killMes }, index) => {
      Object.assign(html_killMes, look);
      html_killMes.text = battleData.messageComponent.showText[index] ?? '';
    };
    this.news = new StepAside([view.image_MessageBg, view.list_kilMessage], { alpha: 1 }, { alpha: 0 });
    this.listen(battleData.messageComponent, MessageComponent.SHOW_MESSAGE, this.refresh);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.refresh();
    return super.doStart();
  }

  override doStop(): Promise<void> {
    this.cancel();
    this.news?.stop();
    return super.doStop();
  }

  private refresh(): void {
    const { showText, waitText } = this.battleData.messageComponent;
    const { list_kilMessage } = this.view;
    list_kilMessage.array = showText;
    list_kilMessage.scrollTo(showText.length);
    this.news?.show();
    this.cancel();
    if (waitText.length === 0) return;
    this.nextLines = new DelayAction(pause, this, this.showNextLines);
    this.app.updateSystem.regist(this.nextLines);
  }

  private showNextLines(): void {
    this.cancel();
    const { messageComponent } = this.battleData;
    messageComponent.SetShowText();
    messageComponent.commit();
  }

  private cancel(): void {
    if (this.nextLines) this.app.updateSystem.unregist(this.nextLines);
    this.nextLines = undefined;
  }
}
