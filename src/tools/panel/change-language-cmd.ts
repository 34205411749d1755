import type { LanguageType } from '../../app/config';
import { MsgCmd } from '../../app/msg-cmd';
import { AppData } from '../../data/records/app-data';

/** Lets the game speak another language until the next start. */
export class ChangLanguageCmd extends MsgCmd {
  async send(language: LanguageType): Promise<void> {
    AppData.languageData.languageType = language;
    AppData.languageData.commit();
  }
}
