import type { Object3D } from 'three';
import { findChild } from '../../../../engine/scene';
import { loadSharedModel } from '../load-model';
import { type PooledView, ViewPool } from '../view-pool';
import { WorldSystem } from '../world-system';
import { BoxItemMediator } from './box-item-mediator';

/** The models of all boxes. */
export const BoxPool = new ViewPool<PooledView>((owner) => ({ owner }));

/** Shows the boxes that can be broken. */
export class BoxSystem extends WorldSystem {
  protected override readonly pool = BoxPool;

  override async doInit(): Promise<void> {
    const { boxes } = this.battleData.entityComponent;
    const root = this.find('BoxRoot');
    const models = new Set(boxes.map(({ config }) => config.Res));
    await Promise.all([...models].map((name) => this.load(name, root)));
    if (this.isStopped()) return;
    for (const [i, box] of boxes.entries()) {
      const place = findChild<Object3D>(root, `BoxItem${i}`);
      if (place && BoxPool.has(box.config.Res))
        this.addMediator(new BoxItemMediator(place, BoxPool.Get(box.config.Res).owner, box));
    }
    await super.doInit();
  }

  private async load(name: string, root: Object3D): Promise<void> {
    const model = await loadSharedModel(this, name);
    if (model) BoxPool.Init(name, model, root);
  }
}
