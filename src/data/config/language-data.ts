import { GlobalConfig, LanguageType } from '../../app/config';
import { LANGUAGE_CHANGE, type Language } from '../../app/language';
import { LogicData } from '../../app/logic-data';
import { ConfigData } from './config-data';

const columns: Partial<Record<LanguageType, 'zh_cn' | 'zh_tw' | 'en'>> = {
  [LanguageType.zh_cn]: 'zh_cn',
  [LanguageType.zh_tw]: 'zh_tw',
  [LanguageType.en]: 'en',
};

/** The language that the player reads, and every text in it. */
export class LanguageData extends LogicData implements Language {
  static readonly LANGUAGE_CHANGE = LANGUAGE_CHANGE;

  private _languageType = GlobalConfig.LanguageType;

  get languageType(): LanguageType {
    return this._languageType;
  }

  set languageType(type: LanguageType) {
    if (type === this._languageType) return;
    this._languageType = type;
    this.changeProperty(LanguageData.LANGUAGE_CHANGE);
  }

  GetString(key: string): string {
    const column = columns[this._languageType];
    return (column && ConfigData.languageConfigs.get(key)?.[column]) ?? '';
  }
}
