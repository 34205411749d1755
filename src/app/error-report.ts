import { engine } from '../engine';
import type { BaseApp } from './base-app';

/** Tells the native shell and the player of errors that nobody caught. */
export function reportErrors(app: BaseApp): void {
  const known = new Set<string>();
  globalThis.onerror = (message, _source, _line, _column, error) => {
    const stack = error?.stack ?? '';
    const text = `${message}\n${stack}`;
    if (known.has(text)) return; // a fault in every frame would never let the player go on
    known.add(text);
    const { platformSystem } = app;
    if (platformSystem.bridge) {
      platformSystem.errorRequest(`assetcacheid : ${platformSystem.assetCacheId}\n${stack}`);
    }
    engine.host.alert(`出错啦，请把此信息截图给研发商\n${text}`);
  };
}
