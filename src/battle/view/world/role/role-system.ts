import type { Object3D } from 'three';
import { AppLog } from '../../../../app/app-log';
import { CopyComponent } from '../../../rules/entity/components/copy-component';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { loadModel } from '../load-model';
import { type PooledView, ViewPool } from '../view-pool';
import { WorldSystem } from '../world-system';
import { RoleItemMediatorFactory } from './role-item-mediator-factory';

/** The models of all who fight. */
export const RolePool = new ViewPool<PooledView>((owner) => ({ owner }));

/** Shows everyone who fights, doubles included. */
export class RoleSystem extends WorldSystem {
  protected override readonly pool = RolePool;
  private roleRoot!: Object3D;

  override async doInit(): Promise<void> {
    const { players } = this.battleData.entityComponent;
    this.roleRoot = this.find('RoleRoot');
    await Promise.all([...new Set(this.getResList())].map((name) => this.load(name)));
    if (this.isStopped()) return;
    for (const player of players) {
      this.addRoleMediator(player);
      this.listen(player.copyComponent, CopyComponent.COPY, this.addRoleMediator);
    }
    await super.doInit();
  }

  protected getResList(): string[] {
    return this.battleData.entityComponent.players.map(({ modelComponent }) => modelComponent.RoleRes);
  }

  private async load(name: string): Promise<void> {
    const model = await loadModel(this, name);
    if (model) RolePool.Init(name, model, this.roleRoot);
  }

  protected addRoleMediator(entity: BattleEntity): void {
    const name = entity.modelComponent.RoleRes;
    // whoever has no model can be fought all the same
    if (RolePool.has(name))
      this.addMediator(RoleItemMediatorFactory.create(entity, RolePool.Get(name).owner));
    else AppLog.error(`instantiate : ${name}`);
  }
}
