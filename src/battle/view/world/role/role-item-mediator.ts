import { type Material, type Mesh, type Object3D, SkinnedMesh } from 'three';
import { Script3DMediator } from '../../../../app/script-mediators';
import { Time } from '../../../../app/utils/time';
import { CareerType } from '../../../../data/config/career-type';
import { type Animator, animatorOf, findChild, giveWay, weld } from '../../../../engine/scene';
import { SoundDefine } from '../../../../services/audio/sound-define';
import { ColorComponent } from '../../../rules/entity/components/color-component';
import { MotionComponent } from '../../../rules/entity/components/motion-component';
import { SoundComponent } from '../../../rules/entity/components/sound-component';
import { CurrentAttributeComponent } from '../../../rules/entity/current-attributes';
import { RoleType } from '../../../rules/entity/kinds';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import type { Actor } from '../../../rules/skill/actor';
import { showInSight } from '../in-sight';
import { loadModel } from '../load-model';
import { ShownPlace } from '../shown-place';
import { playSoundAt } from '../sound-at';
import { HitFlash } from './hit-flash';
import { colorOf, MaterialInfo } from './material-info';
import type { RoleSystem } from './role-system';
import { RoleTurn } from './role-turn';
import { weaponModelOf } from './weapon-model';

/** How far a figure with hair, arms and weapon reaches around the middle of its body, for each unit of its radius. */
const reach = 3;
/** Heroes who look like the player stand in the moon's light, so that he can tell himself from them in a scuffle. */
const moonlight = { r: 0.6, g: 0.68, b: 1, a: 1 };

/** Shows a fighter: a hero, or somebody's double. */
export class RoleItemMediator extends Script3DMediator<RoleSystem> {
  /** The body, which moves and holds the weapon. */
  protected readonly contain: Object3D;
  protected readonly hero: Animator | undefined;
  protected readonly materialInfos: MaterialInfo[] = [];
  /** Turns to where the fighter looks. */
  protected readonly heroView: Object3D;
  private readonly place = new ShownPlace();
  private readonly turn: RoleTurn;
  private readonly flash: HitFlash;
  private hp = 0;

  constructor(
    readonly owner: Object3D,
    readonly roleEntity: BattleEntity,
  ) {
    super();
    this.attachTo(owner);
    owner.visible = true;
    this.heroView = findChild(owner, 'GameObject') ?? owner;
    this.contain = findChild(this.heroView, 'Role') ?? this.heroView;
    this.contain.scale.multiplyScalar(this.size);
    this.hero = animatorOf(this.contain);
    this.turn = new RoleTurn(this.heroView, roleEntity);
    this.flash = new HitFlash(this.contain, roleEntity.IsSameRoleType(RoleType.Boss) ? 0.15 : 0.45);
    this.materialInfos.push(...MaterialInfo.createChildMaterials(this.contain));
    if (this.isLikePlayer) for (const material of this.materialInfos) material.dye(moonlight);
    const isGiant = [RoleType.Boss, RoleType.GhostKing].some((type) => roleEntity.IsSameRoleType(type));
    if (roleEntity.battleData.IsNotPlayer(roleEntity)) giveWay(this.contain, isGiant ? 'giant' : 'figure');
    const shadow = findChild(owner, 'shadow') as Mesh | undefined;
    if (shadow) this.materialInfos.push(MaterialInfo.createMaterial(shadow.material as Material));
    const pointer = findChild(owner, 'zhizhen');
    if (pointer) pointer.visible = false;
  }

  private get isLikePlayer(): boolean {
    const { roleEntity } = this;
    const { battleData, modelComponent } = roleEntity;
    const isOtherHero = battleData.IsNotPlayer(roleEntity) && roleEntity.IsSameRoleType(RoleType.Hero);
    return isOtherHero && modelComponent.RoleRes === battleData.playerInfo.modelComponent.RoleRes;
  }

  /** Times the size of the model. */
  protected get size(): number {
    return 1;
  }

  override async doInit(): Promise<void> {
    const { motionComponent, soundComponent, colorComponent, currentAttribute } = this.roleEntity;
    this.listen(motionComponent, MotionComponent.MOTION_CHANGE, this.OnMotionChange);
    this.listen(motionComponent, MotionComponent.MOTION_SPEED_CHANGE, this.OnMotionSpeedChange);
    this.listen(soundComponent, SoundComponent.PLAY_SOUND, this.OnSoundPlay);
    this.listen(colorComponent, ColorComponent.COLOR_CHANGE, this.OnColorChanged);
    this.listen(currentAttribute, CurrentAttributeComponent.HP_CHANGE, this.onHpChange);
    this.hp = currentAttribute.hp;
    this.OnMotionChange();
    this.OnColorChanged();
    await Promise.all([this.RefreshWeaponModel(), this.markPlayer()]);
    await super.doInit();
  }

  /** The weapon is in the hand before the fight begins; a fighter without it fights all the same. */
  protected async RefreshWeaponModel(): Promise<void> {
    const name = weaponModelOf(this.roleEntity.modelComponent);
    const hand = name && findChild(this.contain, 'Weapon');
    const weapon = hand && (await loadModel(this.system, name));
    if (!weapon) return;
    hand.add(weapon);
    const body = findChild(this.contain, 'Body');
    if (body instanceof SkinnedMesh) weld(body, weapon);
  }

  /** Among people who look alike the player finds himself. Nobody looks like the ghost king. */
  private async markPlayer(): Promise<void> {
    const { system, roleEntity } = this;
    const isMarked = system.battleData.IsPlayer(roleEntity) && roleEntity.IsNotRoleType(RoleType.GhostKing);
    const mark = isMarked && (await loadModel(system, 'FX_me'));
    if (mark) this.owner.add(mark);
  }

  override update(): void {
    const seconds = Time.TimeDelta;
    const { roleEntity, owner, flash } = this;
    const { moveComponent, modelComponent, battleData } = roleEntity;
    owner.position.copy(this.place.follow(moveComponent.pos, battleData.frames));
    this.heroView.position.copy(modelComponent.modelPos);
    this.turn.follow(seconds);
    if (this.hero) this.hero.stepSpeed = roleEntity.motionComponent.stepSpeed;
    this.updateModelShow();
    if (flash.isOver) return;
    const brightness = flash.advance(seconds);
    for (const material of this.materialInfos) material.flash(brightness);
  }

  protected updateModelShow(): void {
    const { moveComponent, battleData } = this.roleEntity;
    if (!showInSight(this.contain, this.place, moveComponent.r * reach, battleData)) return;
    // nobody dies once more when the camera comes back to him
    if (this.roleEntity.currentAttribute.IsDead) this.hero?.play(this.state, 1);
    else this.OnMotionChange();
  }

  protected OnMotionChange(): void {
    this.show(this.state);
    this.OnMotionSpeedChange();
  }

  /** Name of the motion that the figure should show. */
  private get state(): string {
    const { modelComponent, motionComponent } = this.roleEntity;
    return `${CareerType[modelComponent.roleConfig!.Career]}_${motionComponent.motion}`;
  }

  /** Whoever begins or stops running in the middle of a blow goes on with it, and after it the arms come down softly. */
  protected show(state: string): void {
    if (!this.hero) return;
    const { state: before, normalizedTime } = this.hero;
    const isSameBlow = state !== before && state.replace('Run', '') === before.replace('Run', '');
    const isAfterBlow = before.includes('Atk') && !state.includes('Atk');
    this.hero.crossFade(state, isAfterBlow ? 0.35 : 0.05, isSameBlow ? normalizedTime : 0);
  }

  private OnMotionSpeedChange(): void {
    if (this.hero) this.hero.speed = this.roleEntity.motionComponent.motionSpeed;
  }

  private OnSoundPlay(sound: string, causer: Actor | null): void {
    playSoundAt(this.roleEntity, sound, this.app, causer);
  }

  protected OnColorChanged(): void {
    const { campElementComponent } = this.system.battleData.playerInfo;
    const isMate = campElementComponent.IsSameCamp(this.roleEntity);
    for (const material of this.materialInfos)
      material.changeColor(colorOf(this.roleEntity, isMate, material.originalColor));
  }

  /** The player also hears it, among all the blows that reach others. */
  private showHurt(): void {
    this.flash.start();
    if (this.system.battleData.IsPlayer(this.roleEntity))
      this.app.audioSystem.playSound(SoundDefine.SFX_Hurt);
  }

  private onHpChange(): void {
    const { hp } = this.roleEntity.currentAttribute;
    if (hp < this.hp) this.showHurt();
    this.hp = hp;
  }
}
