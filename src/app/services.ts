import type { BaseApp } from './base-app';
import type { HttpSystem } from './http-system';
import type { Updatable } from './updatable';

/** All services, in the order in which they are built: a constructor may use those above its own. */
export const serviceNames = [
  'deviceSystem',
  'localStorageSystem',
  'platformSystem',
  'cpsSystem',
  'adSystem',
  'updateSystem',
  'httpSystem',
  'assetSystem',
  'audioSystem',
  'layerSystem',
  'waitSystem',
  'touchSystem',
  'tipsSystem',
  'alertSystem',
  'transitionSystem',
  'appData',
  'playerSystem',
  'dragSystem',
  'jumpSystem',
  'battlePrepareSystem',
  'matchingSystem',
  'guideSystem',
] as const;

export type ServiceName = (typeof serviceNames)[number];

/** What this folder itself asks of services that live above it. */
export interface NeededServices {
  platformSystem: {
    /** Only there inside the native shell. */
    readonly bridge: unknown;
    /** What the shell's asset cache holds under "assetcacheid". */
    readonly assetCacheId: string;
    errorRequest(text: string): void;
  };
  updateSystem: { regist(registrant: Updatable): void; unregist(registrant: Updatable): void };
  httpSystem: HttpSystem;
  alertSystem: {
    show(message: string, type?: number, selector?: object, callBack?: (answer: number) => void): void;
  };
  transitionSystem: Updatable;
}

/**
 * The type of each service. The service's own file says it, so that nothing here looks up:
 *
 *     declare module '../app/services' {
 *       interface Services {
 *         audioSystem: AudioSystem;
 *       }
 *     }
 */
export interface Services
  extends NeededServices,
    Record<Exclude<ServiceName, keyof NeededServices>, unknown> {}

/** A class for every service; `src/start/registry.ts` fills it. */
export type ServiceClasses = { [Name in ServiceName]: new (app: BaseApp) => Services[Name] };
