import { GlobalConfig, LanguageType } from '../../app/config';
import { type Language, language } from '../../app/language';
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { ConfigData } from './config-data';

const columns: Partial<Record<LanguageType, 'zh_cn' | 'zh_tw' | 'en'>> = {
  [LanguageType.zh_cn]: 'zh_cn',
  [LanguageType.zh_tw]: 'zh_tw',
  [LanguageType.en]: 'en',
};

/** The language that the player reads, and every text in it. */
export class LanguageData extends LogicData implements Language {
  static readonly LANGUAGE_CHANGE = notice('LanguageChange');

  private _languageType = GlobalConfig.LanguageType;

  get languageType(): LanguageType {
    return this._languageType;
  }

  set languageType(type: LanguageType) {
    if (type === this._languageType) return;
    this._languageType = type;
    this.changeProperty(LanguageData.LANGUAGE_CHANGE);
  }

  /** Empty when there is no such text. */
  GetString(key: string): string {
    const column = columns[this._languageType];
    return (column && ConfigData.languageConfigs.get(key)?.[column]) ?? '';
  }
}

/** The text of a key in the player's language. */
export function getLangStr(key: string): string {
  return language.current?.GetString(key) ?? '';
}
