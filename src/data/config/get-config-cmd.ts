import { AppLog } from '../../app/app-log';
import { GlobalConfig, LanguageType } from '../../app/config';
import { MsgCmd } from '../../app/msg-cmd';
import { AlertInfo } from '../../services/messages/alert-system';
import { ConfigData } from './config-data';
import { groupRows } from './group-rows';
import { type TableFile, tableFiles } from './table-files';

/** The language table may be what is missing, so this one text stands here. */
const unreadable: Partial<Record<number, string>> = {
  [LanguageType.zh_cn]: '有些数据没能读取，请检查网络后重试',
  [LanguageType.zh_tw]: '有些資料沒能讀取，請檢查網路後重試',
  [LanguageType.en]: "Some game data couldn't be read. Check your connection and try again.",
};

/** Reads all tables, once, before anything looks at them. */
export class GetConfigCmd extends MsgCmd {
  async send(): Promise<void> {
    let missing = tableFiles;
    while (missing.length) {
      missing = await this.loadTables(missing);
      if (missing.length) await this.tellPlayer();
    }
    groupRows(ConfigData.boxConfigs.valueList, ConfigData.boxByBoxIdConfigs, (row) => row.BoxID);
    groupRows(ConfigData.attributeConfigs.valueList, ConfigData.attributeByLevel, (row) => row.Level);
    this.app.cpsSystem.EventRequest('2001');
  }

  /** Answers the files that couldn't be read. */
  private async loadTables(files: readonly TableFile[]): Promise<TableFile[]> {
    const isRead = await Promise.all(files.map((file) => this.loadConfig(file)));
    return files.filter((_, i) => !isRead[i]);
  }

  private loadConfig(file: TableFile): Promise<boolean> {
    return new Promise((resolve) => {
      const url = `${GlobalConfig.RES}${file.name}.json`;
      this.app.assetSystem.loadText(url, this, (text) => resolve(this.initConfig(file, text)));
    });
  }

  private initConfig(file: TableFile, text: string | null): boolean {
    try {
      const rows: object[] = JSON.parse(text!)[file.name];
      for (const cells of rows) file.addRow(cells);
      return true;
    } catch (error) {
      AppLog.error(`${file.name} can't be read`, error);
      return false;
    }
  }

  /** Resolves when the player wants to try again. */
  private tellPlayer(): Promise<unknown> {
    const language = this.app.localStorageSystem.GetInt('languageData');
    const text = unreadable[language] ?? unreadable[GlobalConfig.LanguageType]!;
    return new Promise((resolve) => this.app.alertSystem.show(text, AlertInfo.CONFIRM, this, resolve));
  }
}
