import { Time } from '../../../../app/utils/time';
import { HeroModelComponent } from '../../../rules/entity/components/hero-model-component';
import { CamouflageMediator } from './camouflage-mediator';
import { GhostItemMediator } from './ghost-item-mediator';
import { TipMediator } from './tip-mediator';

/** Shows a ghost mini, or the piece of furniture that it pretends to be. */
export class GhostMiniItemMediator extends GhostItemMediator {
  private readonly camouflage = new CamouflageMediator(this.heroView, this.roleEntity);

  override async doInit(): Promise<void> {
    const { roleEntity, heroView } = this;
    this.listen(roleEntity.modelComponent, HeroModelComponent.ROLE_MODEL_TYPE, this.modelTypChanged);
    this.system.addMediator(this.camouflage);
    this.system.addMediator(new TipMediator(heroView, roleEntity));
    await super.doInit();
    this.modelTypChanged();
  }

  override update(): void {
    super.update();
    this.camouflage.tremble(Time.TimeDelta);
  }

  private modelTypChanged(): void {
    this.contain.visible = this.roleEntity.modelComponent.isRoleModel;
    this.OnMotionChange();
    this.OnColorChanged();
  }
}
