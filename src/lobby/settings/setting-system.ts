import { BaseSystem } from '../../app/base-system';
import { ServiceMediator } from './service-mediator';
import { SettingMediator } from './setting-mediator';

/** Switches for sound and vibration, gift codes, and the way to customer service. */
export class SettingSystem extends BaseSystem {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/Setting.atlas');
    this.addMediator(new SettingMediator());
    await super.doInit();
  }

  showService(): void {
    this.addMediator(new ServiceMediator());
  }
}
