import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import { ProjectileType } from '../../../data/config/skill-codes';
import type { MoveComponent } from '../entity/components/move-component';
import { LiveList } from './live-list';
import { Pool } from './pool';
import { WarnEntity } from './warn-entity';

const isOnlyWarning = (cast: WarnEntity) => cast.config.ProjectileType === ProjectileType.warn;

/** The danger areas of a battle: mere warnings, and bullets that warn of themselves. */
export class WarnComponent extends LogicData {
  static readonly ADD_CAST = notice<[cast: WarnEntity]>('add-cast');
  static readonly REMOVE_CAST = notice<[cast: WarnEntity]>('remove-cast');

  private readonly list = new LiveList<WarnEntity>();
  readonly pool = new Pool(() => new WarnEntity());

  get casts(): readonly WarnEntity[] {
    return this.list.items;
  }

  addCast(cast: WarnEntity): void {
    this.list.add(cast);
    this.changeProperty(WarnComponent.ADD_CAST, cast);
  }

  /** For a bullet, which views know already. */
  addCastNoProperty(cast: WarnEntity): void {
    this.list.add(cast);
  }

  removeWarn(cast: WarnEntity): void {
    if (!this.list.remove(cast)) return;
    if (isOnlyWarning(cast)) this.pool.giveBack(cast);
    this.changeProperty(WarnComponent.REMOVE_CAST, cast);
  }

  /** Bullets have their frames elsewhere. */
  frameUpdate(delta: number): void {
    const { list } = this;
    this.pool.wakeRested();
    for (let cast = list.first(); cast; cast = list.next()) if (isOnlyWarning(cast)) cast.frameUpdate(delta);
  }

  /** Whether somebody stands in danger, or nearer to it than `safeRang`. */
  isInSkillRange(moveComponent: MoveComponent, safeRang = 0): boolean {
    return this.GetSkillRange(moveComponent, safeRang) !== null;
  }

  /** The oldest area that endangers somebody. */
  GetSkillRange({ pos, r }: MoveComponent, safeRang = 0): WarnEntity | null {
    for (const cast of this.casts) if (cast.IsInRange(pos, r + safeRang)) return cast;
    return null;
  }

  reset(): void {
    for (let i = this.casts.length - 1; i >= 0; i--) this.casts[i]?.die();
  }
}
