/*
 * Gets each ad row once from the app and hands it to all who wait. A request is answered at once
 * if it needs no row or the row is known. Otherwise it joins the list under its key, and only the
 * first in a list sends the question.
 */
import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import { GlobalConfig } from '../../app/config';
import { AdConfig } from '../../data/config/ads';
import { nativeShell } from './shell';

interface Request {
  selector: object;
  callback: (config: AdConfig | null) => void;
}

/** Rows of the ad table that the native app gives one by one. Requests for a key that is under way share its answer. */
export class AdParams {
  private readonly loadInfos = new Map<string, Request[]>();
  private readonly loadedInfos = new Map<string, AdConfig>();

  constructor(
    private readonly app: BaseApp,
    private readonly send: (key: string, answer: (text: string) => void) => void,
  ) {}

  ask<Selector extends object>(
    key: string,
    selector: Selector,
    callback: (this: Selector, config: AdConfig | null) => void,
  ): void {
    // Any of these gives null, even for a row that is known.
    const needsNone = !key || !nativeShell() || GlobalConfig.openGm || this.app.appData.guideData.inGuide;
    const known = this.loadedInfos.get(key);
    if (needsNone || known) {
      callback.call(selector, needsNone ? null : known!);
      return;
    }
    const waiting = this.loadInfos.get(key);
    // While a selector waits for a key, a further callback from it is dropped.
    if (waiting?.some((request) => request.selector === selector)) return;
    const request = { selector, callback };
    if (waiting) waiting.push(request);
    else {
      // The list must stand before the question goes out, or a prompt answer would find nobody.
      this.loadInfos.set(key, [request]);
      AppLog.log(`getAdConfig : ${key}`);
      this.send(key, (text) => this.receive(text));
    }
  }

  private receive(text: string): void {
    AppLog.log(`return adConfig : ${text}`);
    const config = new AdConfig(JSON.parse(text));
    AppLog.log(`deserialize AdConfig : ${config.ID}`);
    // The ID in the answer finds the waiting requests, so it must equal their key.
    const waiting = this.loadInfos.get(config.ID) ?? [];
    this.loadInfos.delete(config.ID);
    this.loadedInfos.set(config.ID, config);
    for (const { selector, callback } of waiting) callback.call(selector, config);
  }
}
