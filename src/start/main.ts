import { AppLog } from '../app/app-log';
import { BaseApp } from '../app/base-app';
import { GlobalConfig, LanguageType } from '../app/config';
import { earlyText } from '../app/early-texts';
import { reportErrors } from '../app/error-report';
import { GetLangStr, LANGUAGE_CHANGE } from '../app/language';
import { RebirthStage } from '../battle/mode/campaign';
import { returnVisit } from '../battle/mode/realm/visit';
import { openFullChest } from '../battle/mode/result/open-battle-result-box-cmd';
import { prefetchHero } from '../battle/view/preview/ui-role-system';
import { GetConfigCmd } from '../data/config/get-config-cmd';
import { loadRecords } from '../data/loading/load-records';
import { applyStartRules } from '../data/loading/start-rules';
import { AppData } from '../data/records/app-data';
import { hasFought } from '../data/records/has-fought';
import { engine } from '../engine';
import { installScenes, installTexts, refreshTexts, type SceneDesc } from '../engine/ui';
import { LobbyStage, LobbyStageData } from '../lobby';
import { SoundDefine } from '../services/audio/sound-define';
import { nativeShell } from '../services/bridge/shell';
import { standInFor } from '../services/bridge/stand-in-shell';
import { ResumeOrdersCmd } from '../services/purchase/resume-orders-cmd';
import { claimProduct } from '../shop';
import { firstFiles, fontFor, laterFiles, loadingFiles, nextFiles, restOfGame, titleFont } from './files';
import { connectFeatures, loadTools, refreshers, serviceClasses } from './registry';

/** Seconds for which the loading screen stays at least. */
const loadingTime = 2;
/** Milliseconds after which the first screen has asked for all it needs. */
const quietTime = 1000;
/** Milliseconds after which a line that has failed may be back, or a first battle over. */
const pause = 30_000;

/** Takes the game from the running engine to its first stage, and keeps the application object. */
export class Main {
  APP!: BaseApp;
  /** Resolves when the loading screen has its pictures. */
  readonly loadingShown: Promise<void>;
  private showLoading = () => {};

  constructor() {
    this.loadingShown = new Promise((resolve) => {
      this.showLoading = resolve;
    });
    void this.start();
  }

  private async start(): Promise<void> {
    try {
      this.ScreenAdapter();
      await engine.assets.prepare();
      await this.onConfigLoaded();
      await this.loadData();
      await this.gameStartup();
    } catch (error) {
      AppLog.log(error);
      // tells the player, who would wait for ever
      globalThis.reportError?.(error);
    }
  }

  private ScreenAdapter(): void {
    const { clientWidth, clientHeight } = engine.host.screen;
    GlobalConfig.screenRatio = clientHeight / clientWidth;
    GlobalConfig.hasBanner = nativeShell() !== undefined;
    AppLog.log('屏幕比例', GlobalConfig.screenRatio);
    try {
      nativeShell()?.setOrientation('portrait');
    } catch (error) {
      AppLog.error('set rotio ', error); // the game can be played all the same
    }
  }

  private async onConfigLoaded(): Promise<void> {
    if (import.meta.env.DEV) standInFor(engine.host.query);
    connectFeatures();
    this.APP = new BaseApp(serviceClasses, loadTools);
    this.chooseLanguage();
    this.APP.cpsSystem.EventRequest('1006');
    reportErrors(this.APP);
    installTexts(GetLangStr);
    installScenes((await engine.assets.json<Record<string, SceneDesc>>('ui.json')) ?? {});
  }

  /** The address may name the language, as `?lang=en`; that counts as the player's choice. */
  private chooseLanguage(): void {
    const name = engine.host.query.get('lang');
    const asked = [LanguageType.zh_cn, LanguageType.zh_tw, LanguageType.en].find(
      (type) => LanguageType[type] === name,
    );
    if (asked) this.APP.localStorageSystem.SetInt('languageData', asked);
  }

  private async loadData(): Promise<void> {
    const { platformSystem, deviceSystem, transitionSystem } = this.APP;
    platformSystem.getDeviceId((id) => {
      AppLog.log(`getDeviceId  ${id}`);
      deviceSystem.deviceInfo.device = id;
    });
    platformSystem.UpdateNotchHeight(); // each screen is fitted once, when it opens
    const isNewPlayer = !hasFought(this.APP);
    await this.showLoadingScreen(isNewPlayer);
    const files = engine.assets.load(firstFiles(isNewPlayer), (part) => {
      transitionSystem.work = part;
    });
    // the lobby begins in 3D, the story doesn't
    if (!isNewPlayer) void engine.fetchWorld();
    await Promise.all([files, new GetConfigCmd(this.APP).send()]);
  }

  private async showLoadingScreen(isNewPlayer: boolean): Promise<void> {
    const { transitionSystem } = this.APP;
    transitionSystem.work = 0;
    await engine.assets.load(loadingFiles);
    transitionSystem.show();
    this.limitLoading();
    const font = engine.assets.load([fontFor(isNewPlayer)]);
    void font.then(() => transitionSystem.write(earlyText(this.APP, 'loading')));
    this.showLoading();
  }

  /** The page's own picture is a part of the loading screen, whose time also passes while scripts hold up the game's. */
  private limitLoading(): void {
    this.APP.transitionSystem.fillIn(loadingTime - engine.host.shownFor);
  }

  private async gameStartup(): Promise<void> {
    const { platformSystem, updateSystem } = this.APP;
    platformSystem.preLoadRewardVedioAd();
    await loadRecords(this.APP);
    AppData.languageData.regist(LANGUAGE_CHANGE, this, this.showLanguage);
    this.showLanguage();
    for (const Refresher of refreshers) updateSystem.regist(new Refresher(this.APP));
    openFullChest(this.APP);
    applyStartRules(this.APP);
    returnVisit(this.APP);
    void new ResumeOrdersCmd(this.APP).send((productId) => claimProduct(this.APP, productId) !== undefined);
    this.limitLoading();
    this.runFirstStage();
    nativeShell()?.hideSplash();
    engine.timers.once(quietTime, this, this.fetchMore);
  }

  private showLanguage(): void {
    engine.host.speak(LanguageType[AppData.languageData.languageType].replace('_', '-'));
    refreshTexts(engine.stage);
  }

  /** In the order in which players need it. */
  private async fetchMore(): Promise<void> {
    const { audioSystem } = this.APP;
    engine.audio.prepare();
    await audioSystem.prepare([SoundDefine.SFX_UI_Click, SoundDefine.SFX_Text]);
    const isChinese = AppData.languageData.languageType !== LanguageType.en;
    await engine.assets.fetchAhead(isChinese ? [titleFont, ...nextFiles] : nextFiles);
    await this.APP.battlePrepareSystem.prefetch();
    await prefetchHero(this.APP);
    for (const file of laterFiles) await engine.assets.fetchAhead([file]); // music may come between them
    await this.fetchRest();
  }

  /** Goes on later where the line has failed. Who has only looked in doesn't pay for what he may never play. */
  private async fetchRest(): Promise<void> {
    const { assets, timers } = engine;
    if (!hasFought(this.APP)) return void timers.once(pause, this, this.fetchRest);
    for (const path of assets.files.missing?.(restOfGame) ?? []) {
      await assets.fetchAhead([{ kind: 'bytes', path }]);
      if (!assets.files.isHere?.(path)) return void timers.once(pause, this, this.fetchRest);
    }
  }

  private runFirstStage(): void {
    if (!hasFought(this.APP)) this.APP.runWithStage(new RebirthStage());
    else this.APP.runWithStage(new LobbyStage(), Object.assign(new LobbyStageData(), { fromBattle: false }));
  }
}
