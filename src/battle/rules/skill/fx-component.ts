/*
 * Keeps the running effects of a battle and notes each arrival and departure for listeners. An
 * effect that dies calls removeFx from its own leave, which takes it off the list and rests it in
 * the pool; the next frameUpdate makes it available again.
 */
import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import type { TransformEntity } from '../entity/transform-entity';
import type { BuffInfo } from './buff-info';
import { FxEntity } from './fx-entity';
import { LiveList } from './live-list';
import { Pool } from './pool';

/** The visual effects of a battle. */
export class FxComponent extends LogicData {
  static readonly ADD_FX = notice<[fx: FxEntity]>('add-fx');
  static readonly REMOVE_FX = notice<[fx: FxEntity]>('remove-fx');

  private readonly list = new LiveList<FxEntity>();
  readonly pool = new Pool(() => new FxEntity());

  get Fxes(): readonly FxEntity[] {
    return this.list.items;
  }

  addFx(fx: FxEntity): void {
    this.list.add(fx);
    this.changeProperty(FxComponent.ADD_FX, fx);
  }

  removeFx(fx: FxEntity): void {
    // A second removal stops here; otherwise the pool could hand out one object twice.
    if (!this.list.remove(fx)) return;
    this.pool.giveBack(fx);
    this.changeProperty(FxComponent.REMOVE_FX, fx);
  }

  GetFxEntityByBuff(buff: BuffInfo): FxEntity | null {
    for (const fx of this.Fxes) if (fx.buff === buff) return fx;
    return null;
  }

  GetFxEntity(source: TransformEntity, target: TransformEntity): FxEntity[] {
    return this.Fxes.filter((fx) => fx.source === source && fx.target === target);
  }

  /** What was seen at something that ends stays where it is. */
  letGo(target: TransformEntity): void {
    for (const fx of this.Fxes) if (fx.target === target) fx.interrupt();
  }

  frameUpdate(delta: number): void {
    const { list } = this;
    this.pool.wakeRested();
    // Effects may die on their turn: if B of A, B, C does, C moves to index 1 and the list's
    // cursor drops from 2 to 1, so C isn't skipped.
    for (let fx = list.first(); fx; fx = list.next()) fx.frameUpdate(delta);
  }

  reset(): void {
    for (let i = this.Fxes.length - 1; i >= 0; i--) this.Fxes[i]?.die();
  }
}
