import { BaseSystem } from '../../../../app/base-system';
import type { Sun } from '../../../../engine/scene';

/** What `ShadowSystem` is made with. */
export class ShadowData {
  constructor(readonly light: readonly Sun[]) {}
}

const resolution = 1024;
const distance = 40;

/** Lets the lights of a battle cast shadows. */
export class ShadowSystem extends BaseSystem {
  constructor(private readonly shadowData: ShadowData) {
    super();
  }

  override async doStart(): Promise<void> {
    this.openShadow();
    await super.doStart();
  }

  private openShadow(): void {
    for (const light of this.shadowData.light) light.setShadow(resolution, distance);
  }
}
