import type { Object3D } from 'three';
import { BaseMediator } from '../../../../app/base-mediator';
import { colliderOf, joinScenery } from '../../../../engine/scene';
import { ChatComponent } from '../../../rules/entity/components/chat-component';
import { ColorComponent } from '../../../rules/entity/components/color-component';
import { HeroModelComponent } from '../../../rules/entity/components/hero-model-component';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { fearOf } from '../../../rules/match/ghost/dread';
import { loadModel } from '../load-model';
import { colorOf, MaterialInfo } from './material-info';
import type { RoleSystem } from './role-system';

/** It trembles from so much fear on: for a moment, again and again (seconds), so fast and so far (radians). */
const panic = 0.5;
const shiver = { time: 0.45, every: 1.4, speed: 50, angle: 0.17 };
/** Who giggles shakes, too, if less. */
const giggle = { time: 0.5, speed: 38, angle: 0.1 };

/** The furniture that a ghost mini pretends to be. It is there before the ghost needs it. */
export class CamouflageMediator extends BaseMediator<RoleSystem> {
  private model: Object3D | null = null;
  private materialInfos: MaterialInfo[] = [];
  private time = 0;
  private giggling = 0;

  constructor(
    private readonly parent: Object3D,
    private readonly roleEntity: BattleEntity,
  ) {
    super();
  }

  override async doInit(): Promise<void> {
    const { modelComponent, colorComponent, chatComponent } = this.roleEntity;
    if (chatComponent) this.listen(chatComponent, ChatComponent.SPEAK, this.OnSpeak);
    this.listen(modelComponent, HeroModelComponent.ROLE_MODEL_TYPE, this.modelTypChanged);
    this.listen(colorComponent, ColorComponent.COLOR_CHANGE, this.OnColorChanged);
    this.model = await loadModel(this.system, modelComponent.camouflageRes);
    if (this.model) this.dress(this.model);
    await super.doInit();
  }

  private dress(model: Object3D): void {
    const collider = colliderOf(model);
    if (collider) collider.enabled = false; // the ghost's own counts
    // real furniture opens before the player's ghost, too, but his own disguise doesn't
    if (this.system.battleData.IsNotPlayer(this.roleEntity)) joinScenery(model);
    this.materialInfos = MaterialInfo.createChildMaterials(model);
    this.parent.add(model);
    this.modelTypChanged();
  }

  private OnSpeak(): void {
    this.giggling = giggle.time;
  }

  /** No chair can hold quite still while the ghost king stands beside it, or while it says something funny. */
  tremble(seconds: number): void {
    this.giggling = Math.max(0, this.giggling - seconds);
    if (!this.model?.visible) return;
    this.time = (this.time + seconds) % shiver.every;
    const fear = this.time < shiver.time ? fearOf(this.roleEntity) : 0;
    if (fear > panic) this.model.rotation.z = Math.sin(this.time * shiver.speed) * shiver.angle * fear;
    else this.model.rotation.z = Math.sin(this.giggling * giggle.speed) * giggle.angle;
  }

  private modelTypChanged(): void {
    if (this.model) this.model.visible = this.roleEntity.modelComponent.isCamouflageModel;
    this.OnColorChanged();
  }

  private OnColorChanged(): void {
    const { campElementComponent } = this.system.battleData.playerInfo;
    const isMate = campElementComponent.IsSameCamp(this.roleEntity);
    for (const material of this.materialInfos)
      material.changeColor(colorOf(this.roleEntity, isMate, material.originalColor));
  }
}
