import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import { GlobalConfig } from '../../app/config';
import { GetRandomNumber } from '../../app/utils/random';
import { type AdConfig, AdType } from '../../data/config/ads';
import { ConfigData } from '../../data/config/config-data';
import { engine } from '../../engine';
import type { UINode } from '../../engine/ui';
import { answerTime } from '../bridge/wait';
import { applyAdStyle } from './ad-style';

/** Gets a result code of `AdSystem` and the scene key. A code above 0 grants what the ad was for. */
export type AdCallback<Target = unknown> = (this: Target, result: number, scene: string) => void;

/** A request whose ad is shown now. */
interface PlayAdInfo {
  answer: (result: number) => void;
  config: AdConfig;
  timeout: ReturnType<typeof setTimeout>;
}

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
  private readonly waiting = new Map<string, PlayAdInfo>();

  constructor(private readonly app: BaseApp) {}

  showAd<Target>(target: Target, scene: string, callback?: AdCallback<Target>): void {
    const answer = (result: number) =>
      this.app.localStorageSystem.together(() => callback?.call(target, result, scene));
    const config = ConfigData.adConfigs.get(scene);
    if (!config) AppLog.warn(`本地表尚未配置该${scene}`); // some keys have none on purpose
    AppLog.log(`ad config : ${JSON.stringify(config)}`);
    if (!config || !this.isAdNeeded(config)) answer(AdSystem.SUCCEED);
    else if (this.isCoolingDown(config)) answer(AdSystem.FAILED);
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

  private play(config: AdConfig, answer: PlayAdInfo['answer']): void {
    const { ID, type } = config;
    if (config.pause === 1) this.pauseGame();
    if (config.mask === 1) this.app.layerSystem.showGlobalMask();
    if (type === AdType.RewardedVideo) this.app.cpsSystem.EventRequest('4001');
    clearTimeout(this.waiting.get(ID)?.timeout);
    // the game's own timers stand still now
    const timeout = setTimeout(() => this.finish(info, AdSystem.FAILED), answerTime);
    const info = { answer, config, timeout };
    this.waiting.set(ID, info);
    this.app.platformSystem.showAdNew(type, ID, (text) => this.take(text, info));
  }

  /** An answer that names no request ends its own, and grants nothing. */
  private take(text: string, asked: PlayAdInfo): void {
    AppLog.log(`恢复游戏 : ${text}`);
    const [code = '', scene = ''] = text.split('|');
    const result = Number.parseInt(code, 10);
    const named = this.waiting.get(scene);
    if (named && !Number.isNaN(result)) this.finish(named, result);
    else this.finish(asked, AdSystem.FAILED);
  }

  private finish(info: PlayAdInfo, result: number): void {
    const { ID, type } = info.config;
    if (this.waiting.get(ID) !== info) return;
    clearTimeout(info.timeout);
    this.waiting.delete(ID);
    this.release(info.config);
    const isWatched = result === AdSystem.SUCCEED && type === AdType.RewardedVideo;
    if (isWatched) this.app.cpsSystem.EventRequest('4002');
    info.answer(result);
  }

  private pauseGame(): void {
    AppLog.log('暂停游戏');
    engine.timers.pause();
    engine.audio.sleep('ad');
    this.app.updateSystem.pause = true;
  }

  /** The game goes on when the last ad that stopped it is over. */
  private release({ pause, mask }: AdConfig): void {
    const others = [...this.waiting.values()].map(({ config }) => config);
    if (mask === 1 && !others.some((other) => other.mask === 1)) this.app.layerSystem.hideGlobalMask();
    if (others.some((other) => other.pause === 1)) return;
    engine.audio.wake('ad'); // any ad may have taken the sound away
    if (pause !== 1) return;
    engine.timers.resume();
    this.app.updateSystem.pause = false;
  }
}

declare module '../../app/services' {
  interface Services {
    adSystem: AdSystem;
  }
}
