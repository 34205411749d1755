/*
 * Turns requests of the game into named calls on the native bridge, and the answers into settings,
 * alerts and callbacks. The constructor picks the bridge by the shell's system and asks for the
 * network and the channel; the configured channel serves until the answer comes, then the settings
 * are built anew. `call` and `callBare` fit names and values to the system, and only `showAdNew`
 * goes round them. Without a bridge nothing is sent and no callback runs from here, except that
 * `getDeviceId` makes up an answer of its own.
 */
import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import { ChannelPlatform, GameConfig, GlobalConfig } from '../../app/config';
import { GetLangStr, language } from '../../app/language';
import { GetRandomInt } from '../../app/utils/random';
import { AdType } from '../../data/config/ads';
import { ConfigData } from '../../data/config/config-data';
import { engine } from '../../engine';
import { BackTipsSystem } from '../messages/back-tips';
import { AdParams } from './ad-params';
import { PlatformInfo } from './platform-info';
import { type NativeBridge, nativeShell } from './shell';

type Answer = (text: string) => void;

/**
 * A system that is not listed gets no bridge, even though there is a shell.
 */
const bridgeClasses: Record<string, string> = { ios: 'NativeBridge', android: 'app.NativeBridge' };
const deviceIdWithoutShell = 'kxknoaery';

const ignore: Answer = () => {};
/** Where an answer decides about money or rewards, one that is no text says nothing. */
const inText =
  (answer: Answer) =>
  (text: unknown): void =>
    answer(typeof text === 'string' ? text : '');
const logLogin: Answer = (text) => AppLog.log(`login call back : ${text}`);
const logShare: Answer = (text) => AppLog.log(`share call back : ${text}`);

/** The way to the native app around the game. Without one, each call does nothing. */
export class PlatformSystem {
  readonly bridge: NativeBridge | undefined;
  private platformInfo: PlatformInfo;
  private readonly adParams: AdParams;

  constructor(private readonly app: BaseApp) {
    const shell = nativeShell();
    const className = bridgeClasses[shell?.system ?? ''];
    this.bridge = className ? shell?.createBridge(className) : undefined;
    this.adParams = new AdParams(app, (key, answer) => this.call('getAdParams', [key], answer));
    // Both questions go through the bridge, so it has to be set before them.
    this.checkNetwordState();
    this.GetChannel();
    // Must come before the back key is set up, which reads `backupOperate` from it. It also
    // settles the ending of the sound files without waiting for the app.
    this.platformInfo = PlatformInfo.Create(GlobalConfig.channelPlatform);
    // The stage is looked up when the key is pressed, so there need not be one yet.
    this.addBackupOperate(() => this.app.stage?.addSystem(new BackTipsSystem()));
  }

  /** Settings of the channel through which the game came to the player. */
  get PlatformInfo(): PlatformInfo {
    return this.platformInfo;
  }

  get assetCacheId(): string {
    return nativeShell()?.assetCache('assetcacheid') ?? '';
  }

  private get isIos(): boolean {
    return nativeShell()?.system === 'ios';
  }

  /** On iOS a name ends in a colon, and a call without values sends an empty text. */
  private call(name: string, values: (string | number)[] = [], answer: Answer = ignore): void {
    if (this.isIos) this.bridge?.call(answer, `${name}:`, ...(values.length > 0 ? values : ['']));
    else this.bridge?.call(answer, name, ...values);
  }

  /** For calls that send no value on iOS either. */
  private callBare(name: string, answer: Answer): void {
    this.bridge?.call(answer, this.isIos ? `${name}:` : name);
  }

  // ---- what the app knows

  checkNetwordState(): void {
    this.call('networkState', [], (state) => {
      if (state !== '0') return;
      const { timers } = engine;
      // at the start the texts are still on their way: an alert would be empty
      if (!language.current) timers.once(500, this, this.checkNetwordState);
      else this.app.alertSystem.show(GetLangStr('NetError'), undefined, this, this.checkNetwordState);
    });
  }

  private GetChannel(): void {
    this.callBare('getChannelName', (name) => {
      // "brandel" becomes BRANDEL and finds its number. A digit could find a name in the enum's
      // reverse mapping, so anything that is not a number counts as unknown.
      const channel: unknown = ChannelPlatform[name.toUpperCase() as keyof typeof ChannelPlatform];
      GlobalConfig.channelPlatform = typeof channel === 'number' ? channel : ChannelPlatform.DEFAULT;
      // This replaces the whole object, so read the settings through the getter when they are
      // needed; a reference taken earlier keeps the old channel.
      this.platformInfo = PlatformInfo.Create(GlobalConfig.channelPlatform);
      AppLog.log(`getChannelName : ${GlobalConfig.channelPlatform}`);
      if (nativeShell()?.system === 'android')
        AppLog.log(`backupOperate : ${this.platformInfo.backupOperate}`);
      // Takes the place of the handler from the constructor: from now on a press is only logged
      // and opens no dialog.
      this.addBackupOperate(() => AppLog.log('不处理后退事件'));
    });
  }

  private addBackupOperate(pressed: () => void): void {
    const shell = nativeShell();
    if (shell?.system === 'android' && this.platformInfo.backupOperate) shell.onBackKey?.(pressed);
  }

  getDeviceId(answer: Answer): void {
    // With a bridge the app answers, later or never. The other two cases answer before the call
    // returns, and in a shell without a bridge the number is drawn anew each time.
    if (this.bridge) this.call('getDeviceId', [], answer);
    else if (nativeShell()) answer(deviceIdWithoutShell + GetRandomInt(10_000, 100_000));
    else answer(deviceIdWithoutShell);
  }

  /** The app measures the status bar in pixels of the screen. */
  UpdateNotchHeight(): void {
    this.call('getStatusBarHeight', [], (height) => {
      // The client width is in CSS pixels; the ratio turns it into pixels of the screen, the unit
      // of the answer.
      const screenWidth = engine.host.screen.clientWidth * (globalThis.devicePixelRatio ?? 1);
      // A bar of 88 pixels on a screen 1125 wide is 88 * 750 / 1125 = 58.67 units high in a game
      // 750 wide.
      const notch = (Number.parseFloat(height) * GameConfig.width) / screenWidth;
      // An answer that is no number gives NaN, fails this test and leaves the old height.
      if (notch >= 0) GlobalConfig.NotchHeight = notch;
    });
  }

  // ---- ads

  preLoadRewardVedioAd(): void {
    this.call('preloadAd', [AdType.RewardedVideo]);
  }

  /** The answer is the result code, a bar and the scene key. */
  showAdNew(type: AdType, scene: string, answer: Answer): void {
    // Does not use `call`, because the iOS name has a part for each value and not just a colon at
    // the end.
    this.bridge?.call(inText(answer), this.isIos ? 'showAdNew:and:' : 'showAdNew', type, scene);
  }

  getAdConfig(...request: Parameters<AdParams['ask']>): void {
    this.adParams.ask(...request);
  }

  closeAd(type: AdType): void {
    this.call('closeAd', [type]);
  }

  // ---- purchases

  pay(order: string, productId: string, money: number, answer: Answer): void {
    const description = ConfigData.ProductConfigs.get(productId)?.desc ?? '';
    // iOS gets one text, such as `o1|gems|99|` and the description, which is empty for an unknown
    // product. Android gets three values and no description.
    const values = this.isIos
      ? [[order, productId, money, description].join('|')]
      : [order, productId, money];
    this.call('pay', values, inText(answer));
  }

  Delivery(storeOrder: string, answer: Answer): void {
    this.call('delivery', [storeOrder], inText(answer));
  }

  GetAccountInfo(answer: Answer): void {
    this.call('getAccountInfo', [], answer);
  }

  GetGoodsList(answer: Answer): void {
    this.call('getGoodsList', [], answer);
  }

  GetOrderList(answer: Answer): void {
    this.call('getOrderList', [], answer);
  }

  // ---- reports

  CpsReport(code: string): void {
    this.call('logDot', [code], this.logAnswer);
  }

  /** For the few things that a player does for the first time. */
  reportEvent(milestone: string): void {
    this.call('reportEvent', [milestone], this.logAnswer);
  }

  errorRequest(text: string): void {
    this.call('errorRequest', [text]);
  }

  /**
   * Nothing but a log line comes of these answers; the system only decides its wording.
   */
  private get logAnswer(): Answer {
    return this.isIos ? logLogin : logShare;
  }

  // ---- the device

  /** Vibrates, if the player likes it. */
  zhendong(ms = 100): void {
    // The audio system is reached through the app at the call, and it reaches this one the same
    // way, so neither needs the other while it is built.
    if (this.app.audioSystem.ShakeOn) this.call('vibrate', [ms]);
  }

  SetClipboardData(text: string): void {
    this.call('setClipboardData', [text], (answer) => {
      // The word "false" is a text with content and would pass as true, so it is tested by itself.
      const isCopied = Boolean(answer) && answer !== 'false';
      this.app.tipsSystem.show(isCopied ? GetLangStr('copy_succeed') : GetLangStr('copy_fail'));
    });
  }

  OpenPrivacy(): void {
    this.call('openPrivacy');
  }

  OpenLeisureArea(): void {
    this.call('openLeisureArea');
  }

  hostLogin(): void {
    this.call('hostLogin', [], logLogin);
  }

  shareImgage(address: string, title: string, content: string, target: string): void {
    // The four values stay separate on both systems, unlike those of a payment.
    this.call('shareImgage', [address, title, content, target], this.logAnswer);
  }

  // ---- voices

  startRecord(answer: Answer): void {
    AppLog.log('请求android开始录音');
    this.callBare('startRecord', answer);
  }

  stopRecord(answer: Answer): void {
    this.callBare('stopRecord', answer);
  }

  getVoice(answer: Answer): void {
    this.call('getVoice', [32767], answer);
  }

  /**
   * Has the app play a voice file; the game's effects go through the audio system's method of the
   * same name.
   */
  playSound(file: string, answer: Answer): void {
    this.call('playVoice', [file], answer);
  }

  changeVoice(file: string, answer: Answer): void {
    this.call('changeVoice', [file], answer);
  }
}

/**
 * Only widens the type for the compiler; this block creates no instance.
 */
declare module '../../app/services' {
  interface Services {
    platformSystem: PlatformSystem;
  }
}
