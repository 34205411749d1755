import { engine } from '../engine';
import type { BaseApp } from './base-app';
import { earlyText } from './early-texts';

/** Tells the native shell and the player of errors that nobody caught, those in promises too. */
export function reportErrors(app: BaseApp): void {
  const known = new Set<string>();
  const report = (message: unknown, stack = '') => {
    const text = `${message}\n${stack}`;
    if (known.has(text)) return; // a fault in every frame would never let the player go on
    known.add(text);
    const { platformSystem } = app;
    if (platformSystem.bridge) {
      platformSystem.errorRequest(`assetcacheid : ${platformSystem.assetCacheId}\n${stack}`);
    }
    engine.host.alert(`${earlyText(app, 'broken')}\n${text}`);
  };
  globalThis.onerror = (message, _source, _line, _column, error) => report(message, error?.stack);
  globalThis.onunhandledrejection = ({ reason }) => report(reason?.message ?? reason, reason?.stack);
}
