import { HeroTurning } from '../battle/view/preview/hero-turning';
import type { ImageNode } from '../engine/ui';

/** The hero in the middle of the lobby. */
export class LobbyHero extends HeroTurning {
  constructor(private readonly image: ImageNode) {
    super(image);
  }

  override doStart(): Promise<void> {
    const start = super.doStart();
    this.image.texture = this.hero.renderTexture.texture;
    return start;
  }
}
