import type { Object3D } from 'three';
import { BaseMediator } from '../../../../app/base-mediator';
import { ColorComponent } from '../../../rules/entity/components/color-component';
import { TipComponent } from '../../../rules/entity/components/tip-component';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { loadModel } from '../load-model';
import { GhostKingFXData } from './ghost-king-fx-data';
import type { RoleSystem } from './role-system';

const height = 2;

/** The eye over a ghost mini that was given away. Cloaked it hides that, too. */
export class TipMediator extends BaseMediator<RoleSystem> {
  private model: Promise<Object3D | null> | undefined;

  constructor(
    private readonly parent: Object3D,
    private readonly roleEntity: BattleEntity,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    this.listen(this.roleEntity.colorComponent, ColorComponent.CLOAKING_CHANGED, this.OnTipChanged);
    this.listen(this.roleEntity.tipComponent, TipComponent.TIP_CHANGED, this.OnTipChanged);
    return super.doInit();
  }

  private async OnTipChanged(): Promise<void> {
    const { tipComponent, colorComponent } = this.roleEntity;
    if (tipComponent.isTip) this.model ??= this.load();
    const model = await this.model;
    if (model) model.visible = tipComponent.isTip && colorComponent.noChoaking;
  }

  private async load(): Promise<Object3D | null> {
    const model = await loadModel(this.system, GhostKingFXData.Eye);
    if (!model) return null;
    this.parent.add(model);
    model.position.setY(height);
    return model;
  }
}
