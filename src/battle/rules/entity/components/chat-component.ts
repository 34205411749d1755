import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';

/** What a ghost mini has yet to say. */
export class ChatComponent extends LogicData {
  static readonly SPEAK = notice('speak');

  private readonly chatList: string[] = [];

  get haveChat(): boolean {
    return this.chatList.length > 0;
  }

  addChat(line: string): void {
    this.chatList.push(line);
    this.changeProperty(ChatComponent.SPEAK);
    this.commit();
  }

  /** The oldest line, which is then said; an empty text if there is none. */
  getOneChat(): string {
    return this.chatList.shift() ?? '';
  }
}
