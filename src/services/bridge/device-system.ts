/** What the game knows of the device; the settings show it. */
export class DeviceSystem {
  readonly deviceInfo = { device: '' };
}

declare module '../../app/services' {
  interface Services {
    deviceSystem: DeviceSystem;
  }
}
