import type { Object3D } from 'three';
import { addScript } from '../../../../engine/scene';
import { loadSharedModel } from '../load-model';
import type { ViewPool } from '../view-pool';
import { WorldSystem } from '../world-system';
import type { FxItemMediator, Seen } from './fx-item-mediator';

/** Shows what comes and goes all the time, each with a view that was made before the battle began. */
export abstract class PassingSystem<
  Entity extends Seen,
  View extends FxItemMediator<Entity>,
> extends WorldSystem {
  protected abstract override readonly pool: ViewPool<View>;
  protected abstract readonly rootName: string;
  private root!: Object3D;
  private readonly shown = new Map<Entity, View>();
  /** What has begun before its model was there, with the model's name. */
  private readonly awaited = new Map<Entity, string>();

  /** Models by their names, and how many views of each are made ahead. */
  protected abstract getModels(): Map<string, number>;

  override async doInit(): Promise<void> {
    this.root = this.find(this.rootName);
    await Promise.all([...this.getModels()].map(([name, count]) => this.load(name, count)));
    if (this.isStopped()) return;
    addScript(this.root, { update: () => this.follow() });
    await super.doInit();
  }

  override doStop(): Promise<void> {
    this.shown.clear();
    this.awaited.clear();
    return super.doStop();
  }

  private async load(name: string, count = 0): Promise<void> {
    const model = await loadSharedModel(this, name);
    if (!model) return;
    this.pool.Init(name, model, this.root, count);
    for (const [entity, awaited] of this.awaited) if (awaited === name) this.show(entity, name);
  }

  /** A model that nobody thought of comes as soon as it can. */
  protected show(entity: Entity, model: string): void {
    if (this.pool.has(model)) {
      const view = this.pool.Get(model);
      this.shown.set(entity, view);
      this.awaited.delete(entity);
      view.begin(entity, this.battleData.frames);
    } else {
      if (![...this.awaited.values()].includes(model)) void this.load(model);
      this.awaited.set(entity, model);
    }
  }

  protected hide(entity: Entity): void {
    this.awaited.delete(entity);
    const view = this.shown.get(entity);
    if (!view) return;
    this.shown.delete(entity);
    view.end();
    this.pool.Release(view);
  }

  protected follow(): void {
    const { frames } = this.battleData;
    for (const view of this.shown.values()) view.follow(frames);
  }
}
