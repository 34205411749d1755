import { HeroTurning } from '../battle/view/preview/hero-turning';
import type { ImageNode } from '../engine/ui';

/** The hero may reach a little above his place, and grows with it on high screens. */
const overhang = 1.2;
const largest = 680;

/** The hero in the middle of the lobby. */
export class LobbyHero extends HeroTurning {
  constructor(private readonly image: ImageNode) {
    super(image);
  }

  override doStart(): Promise<void> {
    const start = super.doStart();
    this.image.texture = this.hero.renderTexture.texture;
    this.image.parent!.on('resize', this, this.fit);
    this.fit();
    return start;
  }

  private fit(): void {
    const size = Math.min(this.image.parent!.height * overhang, largest);
    this.image.resize(size, size);
  }
}
