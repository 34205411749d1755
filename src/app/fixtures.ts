import { BaseApp } from './base-app';
import type { Services } from './services';

/** For tests: an application object that has just these services, each as far as the test needs it. */
export function appWith(services: { [Name in keyof Services]?: Partial<Services[Name]> } = {}): BaseApp {
  return Object.assign(Object.create(BaseApp.prototype), { _stage: null }, services);
}
