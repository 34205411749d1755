/*
 * Keeps a few fixed messages in three languages and picks one by name. The language number in the
 * player's storage decides, and the language in `GlobalConfig` steps in where that number has no
 * text.
 */
import type { BaseApp } from './base-app';
import { GlobalConfig, LanguageType } from './config';

/**
 * Partial, because `None` and `Max` are members without a text.
 */
type Texts = Partial<Record<LanguageType, string>>;

/** What has to be said before the language table is there, or when it never comes. */
const texts = {
  loading: {
    [LanguageType.zh_cn]: '正在加载数据文件...',
    [LanguageType.zh_tw]: '正在載入資料檔案...',
    [LanguageType.en]: 'Loading the game...',
  },
  unreadable: {
    [LanguageType.zh_cn]: '有些数据没能读取，请检查网络后重试',
    [LanguageType.zh_tw]: '有些資料沒能讀取，請檢查網路後重試',
    [LanguageType.en]: "Some game data couldn't be read. Check your connection and try again.",
  },
  full: {
    [LanguageType.zh_cn]: '设备存储空间不足，进度无法保存。请先清理空间再关闭游戏',
    [LanguageType.zh_tw]: '裝置儲存空間不足，進度無法儲存。請先清理空間再關閉遊戲',
    [LanguageType.en]:
      "Your device is full, so progress can't be saved. Free some space before you close the game.",
  },
  forbidden: {
    [LanguageType.zh_cn]: '浏览器不让存档，一关进度就没了。请退出无痕模式，或允许本站存数据',
    [LanguageType.zh_tw]: '瀏覽器不讓存檔，一關進度就沒了。請離開無痕模式，或允許本站存資料',
    [LanguageType.en]:
      "Your browser won't let the game save: close it and your progress is gone. Leave private mode, or allow site data.",
  },
  broken: {
    [LanguageType.zh_cn]: '出错啦，请把此信息截图给研发商',
    [LanguageType.zh_tw]: '出錯啦，請把此訊息截圖給開發團隊',
    [LanguageType.en]: 'Something went wrong. Please send the developers a picture of this message.',
  },
} satisfies Record<string, Texts>;

/** In the language that the player chose. */
export function earlyText({ localStorageSystem }: BaseApp, name: keyof typeof texts): string {
  // The wider type allows a lookup with any number. A stored 3 gives the English text; 0 finds
  // none and falls back to `GlobalConfig.LanguageType`, at first `zh_cn`. That setting has to name
  // one of the three languages, or the result is undefined.
  const ofLanguage: Texts = texts[name];
  return (
    ofLanguage[localStorageSystem.GetInt('languageData') as LanguageType] ??
    ofLanguage[GlobalConfig.LanguageType]!
  );
}
