import { AlertInfo } from '../../app/alert-info';
import type { BaseApp } from '../../app/base-app';
import { engine } from '../../engine';
import { createView, type ViewOf } from '../../engine/ui';

/** Shows messages that the player has to answer, one at a time. */
export class AlertSystem {
  private readonly waiting: AlertInfo[] = [];
  private current: AlertInfo | undefined;
  private view: ViewOf<'common/AlertView'> | undefined;

  constructor(private readonly app: BaseApp) {}

  /** The callback gets the answer, and behind it the other arguments. */
  show<Selector extends object, Params extends unknown[]>(
    content: string,
    type: number = AlertInfo.NORMAL,
    selector?: Selector,
    callBack?: (this: Selector, answer: number, ...params: Params) => void,
    ...params: Params
  ): void {
    const answered = (answer: number) => callBack?.call(selector as Selector, answer, ...params);
    this.waiting.push(new AlertInfo(content, type, answered));
    if (!this.current) this.showNext();
  }

  /** The newest comes first. */
  private showNext(): void {
    this.current = this.waiting.pop();
    if (!this.current) return;
    const { content, noVisible, yesVisible, confirmVisible } = this.current;
    this.view ??= this.createView();
    this.view.content.text = content;
    this.view.btnClose.visible = noVisible;
    this.view.btnConfirm.visible = yesVisible || confirmVisible;
    engine.stage.dialogs.popup(this.view);
  }

  private createView(): ViewOf<'common/AlertView'> {
    const view = createView('common/AlertView');
    view.btnClose.clickHandler = () => this.close(AlertInfo.NO);
    view.btnConfirm.clickHandler = () => this.close(AlertInfo.YES);
    return view;
  }

  private close(answer: number): void {
    const info = this.current;
    if (!info) return;
    engine.stage.dialogs.close(this.view!);
    this.app.audioSystem.playClick();
    try {
      info.callBack(answer);
    } finally {
      this.showNext();
    }
  }
}

declare module '../../app/services' {
  interface Services {
    alertSystem: AlertSystem;
  }
}
