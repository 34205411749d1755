import { LogicData } from '../../../../app/logic-data';

/** What a ghost mini has yet to say. */
export class ChatComponent extends LogicData {
  private readonly chatList: string[] = [];

  get haveChat(): boolean {
    return this.chatList.length > 0;
  }

  addChat(line: string): void {
    this.chatList.push(line);
  }

  /** The oldest line, which is then said; an empty text if there is none. */
  getOneChat(): string {
    return this.chatList.shift() ?? '';
  }
}
