import { BaseSystem } from '../app/base-system';
import type { ScreenMediator } from './screen-mediator';

export const itemIcons = 'res/atlas/Texture/ItemIcon.atlas';
/** The striped roof over a shop's goods, and who sells them. */
export const stallFront = ['Texture/decorate_2.png', 'res/atlas/Texture/Mood.atlas'];

interface Feature {
  /** Pictures that the screen can't do without. */
  files: readonly string[];
  createMediator: () => ScreenMediator;
  /** Key of the ad that may come as the screen opens. */
  ad?: string;
}

/** Makes the base of a system that shows one screen. */
export function feature<Data = undefined>({ files, createMediator, ad }: Feature) {
  return class extends BaseSystem<Data> {
    override async doInit(): Promise<void> {
      await this.app.assetSystem.load(files);
      this.addMediator(createMediator());
      await super.doInit();
    }

    override doStart(): Promise<void> {
      if (ad) this.app.adSystem.showAd(this, ad);
      return super.doStart();
    }
  };
}
