import { ProjectileType } from '../../../data/config/skill-codes';
import type { ReadonlyVector3 } from '../../../engine/core/maths';
import { type Area, FrontSectorInfo } from './areas';
import { CastEntity } from './cast-entity';

/** A danger area on the ground. Computer players flee from it. */
export class WarnEntity extends CastEntity {
  /** Without a shape it endangers nobody. */
  indicateInfo: Area | null = null;
  readonly sector = new FrontSectorInfo();

  IsInRange(pos: ReadonlyVector3, r: number): boolean {
    return this.indicateInfo?.IsInRange(pos, r) ?? false;
  }

  protected override leave(): void {
    if (!(this.config.ProjectileType & ProjectileType.warn)) return;
    const { warnComponent } = this.battleData;
    warnComponent.removeWarn(this);
    warnComponent.commit();
  }
}
