import { type HostParts, startEngine } from '../engine';
import type { FileSource } from '../engine/assets';
import { Loader } from '../engine/assets/loader';
import type { Host } from '../engine/host';
import { BaseApp } from './base-app';
import type { Services } from './services';

/** For tests: an application object that has just these services, each as far as the test needs it. */
export function appWith(services: { [Name in keyof Services]?: Partial<Services[Name]> } = {}): BaseApp {
  return Object.assign(Object.create(BaseApp.prototype), { _stage: null }, services);
}

/** For tests: an engine without screen, files or sound. Its frames come from `engine.frame(ms)`. */
export function startBareEngine(host: Partial<Host> = {}): void {
  startEngine({ run: () => {}, ...host } as Host, { assets: new Loader({} as FileSource) } as HostParts);
}
