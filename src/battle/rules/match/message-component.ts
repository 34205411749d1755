import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';

const linesShown = 7;

/** Who beat whom, as lines of text. */
export class MessageComponent extends LogicData {
  static readonly SHOW_MESSAGE = notice('show-message');

  readonly waitText: string[] = [];
  readonly showText: string[] = [];

  ShowMessage(line: string): void {
    this.waitText.push(line);
    this.SetShowText();
  }

  /** When all places are taken, the last one shows the newest line. */
  SetShowText(): void {
    if (this.showText.length >= linesShown) this.showText.pop();
    while (this.waitText.length > 0 && this.showText.length < linesShown) {
      this.showText.push(this.waitText.shift()!);
    }
    this.changeProperty(MessageComponent.SHOW_MESSAGE);
  }

  reset(): void {
    this.waitText.length = 0;
    this.showText.length = 0;
  }
}
