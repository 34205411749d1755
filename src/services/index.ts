import type { ServiceClasses } from '../app/services';
import { AdSystem } from './ads/ad-system';
import { AssetSystem } from './assets/asset-system';
import { AudioSystem } from './audio/audio-system';
import { CpsSystem } from './bridge/cps-system';
import { DeviceSystem } from './bridge/device-system';
import { PlatformSystem } from './bridge/platform-system';
import { TouchSystem } from './buttons/touch-system';
import { LocalStorageSystem } from './local-storage-system';
import { AlertSystem } from './messages/alert-system';
import { TipsSystem } from './messages/tips-system';
import { JumpSystem } from './navigation/jump-system';
import { DragSystem } from './stage/drag-system';
import { LayerSystem } from './stage/layer-system';
import { WaitSystem } from './stage/wait-system';
import { TransitionSystem } from './transition-system';
import { UpdateSystem } from './update-system';

/** The services of this folder, for the application object. */
export const services = {
  deviceSystem: DeviceSystem,
  localStorageSystem: LocalStorageSystem,
  platformSystem: PlatformSystem,
  cpsSystem: CpsSystem,
  adSystem: AdSystem,
  updateSystem: UpdateSystem,
  assetSystem: AssetSystem,
  audioSystem: AudioSystem,
  layerSystem: LayerSystem,
  waitSystem: WaitSystem,
  touchSystem: TouchSystem,
  tipsSystem: TipsSystem,
  alertSystem: AlertSystem,
  transitionSystem: TransitionSystem,
  dragSystem: DragSystem,
  jumpSystem: JumpSystem,
} satisfies Partial<ServiceClasses>;
