import { AlertInfo } from '../../app/alert-info';
import { AppLog } from '../../app/app-log';
import { GlobalConfig } from '../../app/config';
import { earlyText } from '../../app/early-texts';
import { MsgCmd } from '../../app/msg-cmd';
import { groupBy } from '../../app/utils/group-by';
import { ConfigData } from './config-data';
import { type TableFile, tableFiles } from './table-files';

/** Reads all tables, once, before anything looks at them. */
export class GetConfigCmd extends MsgCmd {
  async send(): Promise<void> {
    let missing = tableFiles;
    while (missing.length) {
      missing = await this.loadTables(missing);
      if (missing.length) await this.tellPlayer();
    }
    ConfigData.boxByBoxIdConfigs.clear();
    ConfigData.attributeByLevel.clear();
    groupBy(ConfigData.boxConfigs.valueList, (row) => row.BoxID, ConfigData.boxByBoxIdConfigs);
    groupBy(ConfigData.attributeConfigs.valueList, (row) => row.Level, ConfigData.attributeByLevel);
    this.app.cpsSystem.EventRequest('2001');
  }

  /** Answers the files that couldn't be read. */
  private async loadTables(files: readonly TableFile[]): Promise<TableFile[]> {
    const isRead = await Promise.all(files.map((file) => this.loadConfig(file)));
    return files.filter((_, i) => !isRead[i]);
  }

  private loadConfig(file: TableFile): Promise<boolean> {
    const { assetSystem } = this.app;
    const url = `${GlobalConfig.RES}${file.name}.json`;
    return new Promise((resolve) => {
      assetSystem.loadText(url, this, (text) => {
        const isRead = this.initConfig(file, text);
        if (!isRead) assetSystem.forget(url);
        resolve(isRead);
      });
    });
  }

  private initConfig(file: TableFile, text: string | null): boolean {
    try {
      const rows: object[] = JSON.parse(text!)[file.name];
      file.clear?.();
      for (const cells of rows) file.addRow(cells);
      return true;
    } catch (error) {
      AppLog.error(`${file.name} can't be read`, error);
      return false;
    }
  }

  /** Resolves when the player wants to try again. */
  private tellPlayer(): Promise<unknown> {
    const text = earlyText(this.app, 'unreadable');
    return new Promise((resolve) => this.app.alertSystem.show(text, AlertInfo.CONFIRM, this, resolve));
  }
}
