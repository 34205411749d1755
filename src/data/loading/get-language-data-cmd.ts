import { AppLog } from '../../app/app-log';
import { LanguageType } from '../../app/config';
import { language } from '../../app/language';
import { MsgCmd } from '../../app/msg-cmd';
import { LanguageData } from '../config/language-data';
import { AppData } from '../records/app-data';

const key = 'languageData';

export class SaveLanguageDataCmd extends MsgCmd {
  async send(): Promise<void> {
    this.app.localStorageSystem.SetInt(key, AppData.languageData.languageType);
  }
}

/** Restores the language that the player chose. */
export class GetLanguageDataCmd extends MsgCmd {
  async send(): Promise<void> {
    const chosen = this.app.localStorageSystem.GetInt(key);
    const languageData = new LanguageData();
    language.current = languageData;
    if (chosen > LanguageType.None && chosen < LanguageType.Max) languageData.languageType = chosen;
    else void new SaveLanguageDataCmd(this.app).send();
    languageData.commit();
    AppLog.log('加载语言数据');
    this.app.cpsSystem.EventRequest('2003');
  }
}
