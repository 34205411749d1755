/*
 * Keeps the record of weapon skins and answers which look a weapon has. A skin stores its id,
 * state and fragment count, while its type and look come from a row in `ConfigData`, so the tables
 * have to be loaded before a query. Lookups by weapon type go through those rows to the skin in
 * use. Changes of state are announced without a `commit`, which is left to the caller; showing a
 * new skin commits by itself.
 */
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { Dictionary } from '../../app/utils/dictionary';
import { GetRandomInList } from '../../app/utils/random';
import { ConfigData } from '../config/config-data';
import type { ItemConfig, WeaponSkinConfig, WeaponType } from '../config/items';

/**
 * Saved as numbers through `_state`, so renumbering would change what stored records mean.
 */
export enum SkinState {
  Locked = 0,
  Unlocked = 1,
  InUse = 2,
}

@Serializable()
export class WeaponSkinInfo extends LogicData {
  static readonly STATE_CHANGE = notice('state-change');

  @JsonProperty() private _state = SkinState.Locked;
  @JsonProperty() ID = 0;
  /** Pieces that unlock it. */
  @JsonProperty() fragment = 0;

  /**
   * `ID` has to be set before `config` is read, because the row is found by it. Writing `_state`
   * directly spares a new skin the STATE_CHANGE notice that the setter would raise.
   */
  static create(id: number, state: SkinState): WeaponSkinInfo {
    const skin = new WeaponSkinInfo();
    skin.ID = id;
    skin._state = state;
    skin.fragment = skin.config.Fragment;
    return skin;
  }

  get state(): SkinState {
    return this._state;
  }

  set state(state: SkinState) {
    if (state !== this._state) this.changeProperty(WeaponSkinInfo.STATE_CHANGE);
    this._state = state;
  }

  get config(): WeaponSkinConfig {
    return ConfigData.skinConfigs.get(this.ID)!;
  }

  get IsLock(): boolean {
    return this._state === SkinState.Locked;
  }

  /**
   * Also true for a skin in use.
   */
  get IsUnlock(): boolean {
    return !this.IsLock;
  }

  get IsUsing(): boolean {
    return this._state === SkinState.InUse;
  }

  setUnlock(): void {
    this.state = SkinState.Unlocked;
  }

  /**
   * Leaves other skins as they are. The caller has to move the previous one of the same type back
   * to Unlocked, since `GetUsedSkinByType` takes the first match.
   */
  setUsing(): void {
    this.state = SkinState.InUse;
  }
}

/** All weapon skins; of each kind of weapon at most one is in use. */
@Serializable()
export class WeaponSkinData extends LogicData {
  static readonly SKIN_CHANGE = notice('skin-change');
  static readonly SHOW_NEW_WEAPON_SKIN = notice<[skin: WeaponSkinInfo]>('show-new-weapon-skin');

  @JsonProperty({ type: { category: 'Dictionary', subType: WeaponSkinInfo } })
  weaponSkins = new Dictionary<number, WeaponSkinInfo>();

  ChangeSkin(): void {
    this.changeProperty(WeaponSkinData.SKIN_CHANGE);
  }

  ShowNewWeaponSkin(skin: WeaponSkinInfo): void {
    this.changeProperty(WeaponSkinData.SHOW_NEW_WEAPON_SKIN, skin);
    this.commit();
  }

  GetSkinConfigsByType(type: WeaponType): WeaponSkinConfig[] {
    return ConfigData.skinConfigs.filter((row) => row.Type === type);
  }

  GetSkinInfoByType(type: WeaponType): WeaponSkinInfo[] {
    return this.weaponSkins.filter((skin) => skin.config.Type === type);
  }

  /** None is the weapon's own look. */
  GetUsedSkinByType(type: WeaponType): WeaponSkinInfo | null {
    return this.GetSkinInfoByType(type).find((skin) => skin.IsUsing) ?? null;
  }

  /** The row that says what a weapon looks like: that of the skin in use, else its own. */
  lookOf(weapon: ItemConfig | undefined): WeaponSkinConfig | ItemConfig | undefined {
    // Without a weapon the result is undefined; without a skin in use the chain ends in undefined
    // and `??` falls back to the weapon's row.
    return (weapon && this.GetUsedSkinByType(weapon.WeaponType)?.config) ?? weapon;
  }

  /** A look for a computer player; it doesn't join the collection. */
  RandomAWeaponSkinInfo(type: WeaponType): WeaponSkinInfo | null {
    const row = GetRandomInList(this.GetSkinConfigsByType(type));
    return row ? WeaponSkinInfo.create(row.ID, SkinState.Locked) : null;
  }
}
