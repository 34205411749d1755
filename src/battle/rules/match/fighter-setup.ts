/*
 * Builds fighters and readies them for battle in a fixed order: gear, then skills, then
 * attributes, then full health and a place among the battle's players. The player and the
 * computer's fighters go through the same stages, but take their gear and some of their skills
 * from different sources. The order matters because each stage reads what the earlier ones left in
 * the fighter's components. The class itself holds nothing but the battle data.
 */
import { KnownItem } from '../../../data/config/known-items';
import { CreateItem } from '../../../data/records/create-item';
import type { ItemInfo } from '../../../data/records/item-info';
import { ItemUtils } from '../../../data/records/item-utils';
import { SkinState, WeaponSkinInfo } from '../../../data/records/weapon-skin-data';
import { AttributeUtils } from '../../../data/stats/attribute-utils';
import { SkillInfo } from '../../../data/stats/skill-info';
import type { HeroModelComponent } from '../entity/components/hero-model-component';
import type { RoleType } from '../entity/kinds';
import { BattleEntity } from '../fighter/battle-entity';
import { SkillUtils } from '../skill/skill-utils';
import type { BattleData } from './battle-data';
import { DamageComponent } from './damage-component';

/** Event code of a weapon skin in battle; its id is added. */
const skinCode = 700000;

/** Makes fighters, with all that they wear and know. A kind of battle changes the steps that it does otherwise. */
export class FighterSetup {
  constructor(readonly battleData: BattleData) {}

  // ---- the player

  /** In a further battle of a series he stays as he is. */
  CreatePlayerData(roleType: RoleType): void {
    const { battleData } = this;
    const known = battleData.playerInfo;
    if (known) {
      this.takeAlong(known);
      return;
    }
    const player = this.CreatePlayer(this.GetRoleId(), roleType);
    // This field is also how a further call knows that the player exists already and only has to
    // be taken along.
    battleData.playerInfo = player;
    // Gear comes before skills, because getAllRoleSkill asks the model and the equipment for
    // theirs.
    this.initPlayerData(player);
    this.InitPlayerSkills(player);
    player.weaponComponent.initSkillSlot();
    // Attributes are refreshed before InitAttribute copies the maximum health into hp.
    AttributeUtils.RefreshSingleAttribute(player);
    this.InitAttribute(player);
    this.AddNearDeathItem(player);
  }

  /** He comes out of his victory's pose, and his blows count in the new battle. */
  private takeAlong(player: BattleEntity): void {
    const { damageComponent, entityComponent } = this.battleData;
    // InitAttribute isn't run for him, so his health, level and experience stay, and he has to be
    // put on the new battle's list here.
    entityComponent.players.push(player);
    player.statusComponent.prepareState = false;
    const earlier = player.GetComponent(DamageComponent);
    // The component of the earlier battle comes off first, or he would carry two of them.
    if (earlier) player.RemoveComponent(earlier);
    player.AddComponent(damageComponent);
  }

  CreatePlayer(roleId: number, roleType: RoleType): BattleEntity {
    const { battleData } = this;
    const { nick } = battleData.outside.appData.userInfo;
    const camp = battleData.campComponent.GetNewCamp();
    return new BattleEntity(roleId, nick, camp, battleData, null, roleType);
  }

  GetRoleId(): number {
    const { battlePrepareData, outside } = this.battleData;
    // A hero on trial goes before the player's own; an id of 0 counts as no trial.
    return battlePrepareData.trialHeroID || outside.appData.roleData.roleId;
  }

  initPlayerData({ roleConfig, modelComponent, equipComponent }: BattleEntity): void {
    modelComponent.roleConfig = roleConfig;
    const hero = this.battleData.outside.appData.roleData.GetRoleById(roleConfig.ID);
    // Without a record of this hero nothing is put on, and weaponConfig stays as it was. The skin
    // is looked up all the same.
    if (hero) {
      modelComponent.weaponConfig = hero.weapon ?? null;
      equipComponent.addEquips(hero.getEquipItems());
      equipComponent.addEquips(hero.getRuneItems());
    }
    // This comes after weaponConfig is set, because the skin in use is found by the weapon's type.
    modelComponent.weaponSkinInfo = this.getPlayerWeaopnSkin(modelComponent);
  }

  /**
   * A skin on trial goes before the one in use and needs no weapon. It is looked up among the
   * player's weaponSkins, while the one in use is made anew from its id.
   */
  private getPlayerWeaopnSkin({ weaponConfig }: HeroModelComponent): WeaponSkinInfo | null {
    const { battlePrepareData, outside } = this.battleData;
    const { weaponSkinData } = outside.appData;
    const tried = battlePrepareData.trialEquipSkin;
    const used = weaponConfig && weaponSkinData.GetUsedSkinByType(weaponConfig.WeaponType);
    const id = tried || used?.ID;
    if (!id) return null;
    // Skin 30001 is reported as 730001.
    outside.report(String(skinCode + id));
    return tried
      ? (weaponSkinData.weaponSkins.get(tried) ?? null)
      : WeaponSkinInfo.create(id, SkinState.Locked);
  }

  /** Career skills are locked: new levels open them. */
  InitPlayerSkills(player: BattleEntity): void {
    const { skillComponent } = player;
    skillComponent.AddSkills(copiesOf(this.getAllPlayerSkill(player)));
    // The reset works on the skills just added, so it has to follow AddSkills. InitAISkills has no
    // such step: computer players keep the levels that they are given.
    skillComponent.resetCareerSkillLevel();
    skillComponent.CombineSkill();
    skillComponent.commit();
  }

  /**
   * Adds the skills of unlocked suits for his career to those that he shares with computer
   * players.
   */
  getAllPlayerSkill(player: BattleEntity): SkillInfo[] {
    const { equipSuitData } = this.battleData.outside.appData;
    const suits = equipSuitData.GetUnlockSuitsSkillsByCareer(player.roleConfig.Career);
    return [...this.getAllRoleSkill(player), ...suits];
  }

  AddNearDeathItem({ propComponent }: BattleEntity): void {
    propComponent.AddNearDeathItem(CreateItem(KnownItem.LifeSaver, 1));
  }

  // ---- computer players

  InitAiCommonData(entity: BattleEntity): void {
    // The entity must have an aIConfig: its equipment, its skin and part of its skills are read
    // from there without a check. Unlike the player, it gets no item against near death.
    this.initAIBaseData(entity);
    this.InitAISkills(entity);
    entity.weaponComponent.initSkillSlot();
    AttributeUtils.RefreshSingleAttribute(entity);
    this.InitAttribute(entity);
  }

  initAIBaseData(entity: BattleEntity): void {
    const { roleConfig, modelComponent, equipComponent } = entity;
    const worn = this.getAIEquip(entity);
    modelComponent.roleConfig = roleConfig;
    equipComponent.addEquips(worn);
    // The first item of the list counts as the weapon. An empty list gives null, and then
    // getAIWeaponSkin gives no skin either.
    modelComponent.weaponConfig = worn[0]?.config ?? null;
    modelComponent.weaponSkinInfo = this.getAIWeaponSkin(entity);
  }

  private getAIEquip({ aIConfig }: BattleEntity): ItemInfo[] {
    return ItemUtils.createItemLlist(aIConfig!.getAIEquips());
  }

  private getAIWeaponSkin({ aIConfig, modelComponent }: BattleEntity): WeaponSkinInfo | null {
    const { weaponConfig } = modelComponent;
    if (!aIConfig!.randomUseWeaponSkin() || !weaponConfig) return null;
    return this.battleData.outside.appData.weaponSkinData.RandomAWeaponSkinInfo(weaponConfig.WeaponType);
  }

  InitAISkills(entity: BattleEntity): void {
    const { skillComponent } = entity;
    skillComponent.AddSkills(copiesOf(this.getAllAiSkill(entity)));
    skillComponent.CombineSkill();
    skillComponent.commit();
  }

  getAllAiSkill(entity: BattleEntity): SkillInfo[] {
    return [...this.getAllRoleSkill(entity), ...entity.aIConfig!.getSkillInfos()];
  }

  // ---- both

  getAllRoleSkill({ roleConfig, modelComponent, equipComponent }: BattleEntity): SkillInfo[] {
    // Reads the model and the equipment as they are now, so gear that is added later brings no
    // skills by itself.
    return [
      ...roleConfig.getSkillInfos(),
      ...modelComponent.getRoleSkinSkills(),
      ...equipComponent.getEquipSkills(),
      ...modelComponent.getWeaponSkinSkills(),
    ];
  }

  /** Healthy and at level 1 somebody joins the battle. */
  InitAttribute(entity: BattleEntity): void {
    const { currentAttribute, attributeComponent } = entity;
    // Whoever calls this must have refreshed the attributes before, since the maximum is read only
    // once here.
    currentAttribute.hp = attributeComponent.maxHpValue;
    currentAttribute.level = 1;
    currentAttribute.exp = 0;
    currentAttribute.commit();
    // The fighter is on the list before his automatic skills are cast, so they find him among the
    // players. A second call for the same fighter would list him twice.
    this.battleData.entityComponent.players.push(entity);
    SkillUtils.CastAllAutoSkill(entity);
  }
}

/**
 * Fresh objects with the same id and level: a change of level in battle, such as by
 * resetCareerSkillLevel, doesn't reach the skills that the configs and the equipment handed out.
 */
function copiesOf(skills: readonly SkillInfo[]): SkillInfo[] {
  return skills.map(({ id, level }) => new SkillInfo(id, level));
}
