import type { Object3D } from 'three';
import { EMath } from '../../../app/utils/e-math';
import { copyNode, destroyNode } from '../../../engine/scene';

/** A view and its node, which is only ever seen while the view shows something. */
export interface PooledView {
  readonly owner: Object3D;
}

/** Keeps the views of one battle for what comes and goes, by the names of their models. The longest idle one goes first. */
export class ViewPool<View extends PooledView> {
  /** Every view that was made. */
  readonly all: View[] = [];
  private readonly prefabs = new Map<string, { model: Object3D; parent: Object3D }>();
  private readonly idle = new Map<string, View[]>();

  constructor(private readonly createView: (owner: Object3D) => View) {}

  has(name: string): boolean {
    return this.prefabs.has(name);
  }

  /** Takes a model in, of which all views of its name will be copies, and makes some of them. The first one stays. */
  Init(name: string, model: Object3D, parent: Object3D, count = 0): void {
    if (this.has(name)) destroyNode(model);
    else this.prefabs.set(name, { model, parent });
    for (let i = 0; i < count; i++) this.CreateItem(name);
  }

  CreateItem(name: string): void {
    const prefab = this.prefabs.get(name);
    if (!prefab) throw new Error(`instantiate : ${name}`);
    const owner = Object.assign(copyNode(prefab.model), { name });
    prefab.parent.add(owner);
    const view = this.createView(owner);
    this.all.push(view);
    this.Release(view);
  }

  Get(name: string): View {
    if (!this.idle.get(name)?.length) this.CreateItem(name);
    return this.idle.get(name)!.shift()!;
  }

  Release(view: View): void {
    const { owner } = view;
    owner.visible = false;
    owner.position.copy(EMath.FAR);
    const idle = this.idle.get(owner.name);
    if (idle) idle.push(view);
    else this.idle.set(owner.name, [view]);
  }

  /** Ends with its battle. */
  Destroy(): void {
    for (const { owner } of this.all) destroyNode(owner);
    for (const { model } of this.prefabs.values()) destroyNode(model);
    this.all.length = 0;
    this.prefabs.clear();
    this.idle.clear();
  }
}
