import { loadSharedModel } from '../load-model';
import { WorldSystem } from '../world-system';
import { DropItemPool, DropMediator } from './drop-mediator';
import { dropModels } from './drop-models';
import { DropTexts } from './drop-texts';

/** Shows what falls to whoever earned it. */
export class DropSystem extends WorldSystem {
  protected override readonly pool = DropItemPool;

  override async doInit(): Promise<void> {
    const root = this.find('DropRoot');
    const load = async ([name, count]: [string, number]) => {
      const model = await loadSharedModel(this, name);
      if (model) DropItemPool.Init(name, model, root, count);
    };
    await Promise.all(Object.entries(dropModels).map(load));
    if (this.isStopped()) return;
    const texts = new DropTexts();
    this.addMediator(texts);
    this.addMediator(new DropMediator(root, texts));
    await super.doInit();
  }
}
