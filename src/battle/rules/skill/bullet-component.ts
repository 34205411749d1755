/*
 * Owns the bullets of a battle from being added to being removed, and keeps pools, one for hooks
 * and one for the rest, from which they can be used again. Adding and removing only report the
 * change; the caller commits.
 */
import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import { BulletEntity, HookBulletEntity } from './bullet-entity';
import { touchOnTheWay } from './contacts';
import { LiveList } from './live-list';
import { Pool } from './pool';

/** All that flies or lies about in a battle to strike somebody. */
export class BulletComponent extends LogicData {
  static readonly ADD_BULLET = notice<[bullet: BulletEntity]>('add-bullet');
  static readonly REMOVE_BULLET = notice<[bullet: BulletEntity]>('remove-bullet');

  private readonly list = new LiveList<BulletEntity>();
  readonly pool = new Pool(() => new BulletEntity());
  readonly hookPool = new Pool(() => new HookBulletEntity());

  get bullets(): readonly BulletEntity[] {
    return this.list.items;
  }

  addBullet(bullet: BulletEntity): void {
    this.list.add(bullet);
    this.changeProperty(BulletComponent.ADD_BULLET, bullet);
  }

  removeBullet(bullet: BulletEntity): void {
    // Only a bullet that was still listed goes back to its pool, so removing it twice cannot put
    // it there twice. The notice goes out either way.
    if (this.list.remove(bullet))
      (bullet instanceof HookBulletEntity ? this.hookPool : this.pool).giveBack(bullet);
    this.changeProperty(BulletComponent.REMOVE_BULLET, bullet);
  }

  /** All move first, then each touches whom it meets. */
  frameUpdate(delta: number): void {
    const { list } = this;
    this.pool.wakeRested();
    this.hookPool.wakeRested();
    for (let bullet = list.first(); bullet; bullet = list.next()) bullet.frameUpdate(delta);
    for (let bullet = list.first(); bullet; bullet = list.next()) touchOnTheWay(bullet);
  }

  reset(): void {
    // Backwards and with `?.`, since a dying bullet leaves the list and its last blow may take
    // others along.
    for (let i = this.bullets.length - 1; i >= 0; i--) this.bullets[i]?.die();
  }
}
