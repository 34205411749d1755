import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import { GlobalConfig } from '../../app/config';
import { GetLangStr } from '../../app/language';
import { GetRandomNumber } from '../../app/utils/random';
import { type AdConfig, AdType } from '../../data/config/ads';
import { ConfigData } from '../../data/config/config-data';
import { engine } from '../../engine';
import type { UINode } from '../../engine/ui';
import { applyAdStyle } from './ad-style';

/**
 * Gets a result code of `AdSystem` and the scene key. A code above 0 grants what the ad was for. It may come after another
 * one: a video that seemed to fail, or took longer than anybody waits, was watched all the same.
 */
export type AdCallback<Target = unknown> = (this: Target, result: number, scene: string) => void;

/** An ad that the native app was asked for. */
interface PlayAdInfo {
  readonly answer: (result: number) => void;
  readonly config: AdConfig;
  endWait: () => void;
  isGranted: boolean;
}

const isVideo = ({ type }: AdConfig) => type === AdType.RewardedVideo;
const isPausing = ({ pause }: AdConfig) => pause === 1;

/** Decides whether the native app is asked to show an ad, and lets the game stand still meanwhile. */
export class AdSystem {
  static readonly FAILED = -2;
  static readonly COOLDOWN = -1;
  static readonly CLOSED = 0;
  static readonly SUCCEED = 1;
  /** The player is spared this ad, and gets the reward. */
  static readonly EXEMPT = 2;

  /** When the last ad of a group or row was accepted, in milliseconds since the epoch. */
  private readonly cdByGroup = new Map<number, number>();
  private readonly cdByScene = new Map<string, number>();
  /** Those without an answer so far. */
  private readonly waiting = new Set<PlayAdInfo>();

  constructor(private readonly app: BaseApp) {}

  /** An ad is on its way or shown, with a mask or without. */
  get isBusy(): boolean {
    return this.waiting.size > 0;
  }

  showAd<Target>(target: Target, scene: string, callback?: AdCallback<Target>): void {
    const answer = (result: number) =>
      this.app.localStorageSystem.together(() => callback?.call(target, result, scene));
    const config = ConfigData.adConfigs.get(scene);
    if (!config) AppLog.warn(`本地表尚未配置该${scene}`); // some keys have none on purpose
    AppLog.log(`ad config : ${JSON.stringify(config)}`);
    if (!config || !this.isAdNeeded(config)) answer(AdSystem.SUCCEED);
    else if (this.isCoolingDown(config)) answer(AdSystem.FAILED);
    else if (isVideo(config) && this.isAwaited(config)) this.app.tipsSystem.show(GetLangStr('wait_video'));
    else this.play(config, answer);
  }

  /** Draws a control as the row of its scene key wants it. */
  getStyle(control: UINode, scene: string): void {
    for (const style of ConfigData.adConfigs.get(scene)?.style ?? []) applyAdStyle(control, style);
  }

  /** Whether the player never sees ads. */
  IsAdWipe(): boolean {
    return false;
  }

  private isAdNeeded({ type, rate }: AdConfig): boolean {
    const { platformSystem, appData } = this.app;
    const isSpared = !platformSystem.bridge || GlobalConfig.openGm || appData.guideData.inGuide;
    return !isSpared && type > 0 && GetRandomNumber(0, 100) < rate;
  }

  /** A request that is let through starts the next cool-down. */
  private isCoolingDown({ ID, group, cd }: AdConfig): boolean {
    if (cd <= 0) return false;
    const now = Date.now();
    const last = (group > 0 && this.cdByGroup.get(group)) || (this.cdByScene.get(ID) ?? 0);
    if (now - last < cd * 1000) return true;
    if (group > 0) this.cdByGroup.set(group, now);
    else this.cdByScene.set(ID, now);
    return false;
  }

  /** Some videos leave the game free meanwhile: their buttons can be pressed once more, and would bring nothing. */
  private isAwaited(config: AdConfig): boolean {
    return [...this.waiting].some((info) => info.config === config);
  }

  private play(config: AdConfig, answer: PlayAdInfo['answer']): void {
    const { ID, type, mask } = config;
    const info: PlayAdInfo = { answer, config, endWait: () => {}, isGranted: false };
    this.waiting.add(info);
    this.pauseGame(config);
    if (isVideo(config)) this.app.cpsSystem.EventRequest('4001');
    info.endWait = this.app.waitSystem.expect(mask === 1 ? 'video' : null, () =>
      this.finish(info, AdSystem.FAILED),
    );
    this.app.platformSystem.showAdNew(type, ID, (text) => this.take(text, info));
  }

  /** An answer that names no request ends its own, and grants nothing. */
  private take(text: string, asked: PlayAdInfo): void {
    AppLog.log(`恢复游戏 : ${text}`);
    const [code = '', scene = ''] = text.split('|');
    const result = Number.parseInt(code, 10);
    const named = [asked, ...this.waiting].find(({ config }) => config.ID === scene);
    if (named && !Number.isNaN(result)) this.finish(named, result);
    else this.finish(asked, AdSystem.FAILED);
  }

  /** Each ad that was watched grants once, however late it is answered. */
  private finish(info: PlayAdInfo, result: number): void {
    const { config, answer } = info;
    const isAwaited = this.waiting.delete(info);
    if (info.isGranted || (!isAwaited && result <= AdSystem.CLOSED)) return;
    info.isGranted = result > AdSystem.CLOSED;
    info.endWait();
    if (isAwaited) this.release(config);
    if (isVideo(config) && result === AdSystem.SUCCEED) this.app.cpsSystem.EventRequest('4002');
    if (isVideo(config) && result < AdSystem.CLOSED) this.app.tipsSystem.show(GetLangStr('ad_failed'));
    answer(result);
  }

  /** There is silence under each video, also where the game goes on. */
  private pauseGame(config: AdConfig): void {
    if (isPausing(config) || isVideo(config)) engine.audio.sleep('ad');
    if (!isPausing(config)) return;
    AppLog.log('暂停游戏');
    engine.timers.pause();
    this.app.updateSystem.pause = true;
  }

  /** The game goes on when the last ad that stopped it is over. */
  private release(config: AdConfig): void {
    const others = [...this.waiting].map((info) => info.config);
    // any ad may have taken the sound away
    if (!others.some((other) => isPausing(other) || isVideo(other))) engine.audio.wake('ad');
    if (!isPausing(config) || others.some(isPausing)) return;
    engine.timers.resume();
    this.app.updateSystem.pause = false;
  }
}

declare module '../../app/services' {
  interface Services {
    adSystem: AdSystem;
  }
}
