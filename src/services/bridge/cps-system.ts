/*
 * Logs each code and hands it on as text; the platform system is looked up at the call, not at
 * construction.
 */
import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';

/** Reports what the player does, as short codes. */
export class CpsSystem {
  constructor(private readonly app: BaseApp) {}

  EventRequest(code: string | number): void {
    AppLog.log(`EventRequest : ${code}`);
    this.app.platformSystem.CpsReport(String(code));
  }
}

declare module '../../app/services' {
  interface Services {
    cpsSystem: CpsSystem;
  }
}
