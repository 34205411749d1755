import { GetLangStr, language } from '../../app/language';
import type { LanguageData } from '../config/language-data';
import { GMData } from './gm-data';
import type { IapData } from './iap-data';
import { SavedRecords } from './saved-records';

/** All records of the player. The loaders of the start put others into these fields, so listen to records only later. */
export class AppData extends SavedRecords {
  readonly gmData = new GMData();

  get iapData(): IapData {
    return this.shopIAPData.purchases;
  }

  static get languageData(): LanguageData {
    return language.current as LanguageData;
  }

  static readonly GetLangStr = GetLangStr;
}

declare module '../../app/services' {
  interface Services {
    appData: AppData;
  }
}
