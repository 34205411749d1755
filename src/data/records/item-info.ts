import { GetLangStr } from '../../app/language';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { StringUtil } from '../../app/utils/string-util';
import { CareerType } from '../config/career-type';
import { ConfigData } from '../config/config-data';
import { type AttributeInfo, type ItemConfig, WeaponType } from '../config/items';
import { skillPower } from './power';
import { SkilledRecord } from './skilled-record';

/** Whose weapons they are; nobody's are those of bosses. */
export const careerOfWeapon: Readonly<Partial<Record<WeaponType, CareerType>>> = {
  [WeaponType.None]: CareerType.All,
  [WeaponType.Sword]: CareerType.Warrior,
  [WeaponType.Wand]: CareerType.Wizard,
  [WeaponType.Arch]: CareerType.Archer,
  [WeaponType.Arbalest]: CareerType.Archer,
};

/** The career's name on a weapon's card. */
export const careerNameOfWeapon = (type: WeaponType): string =>
  GetLangStr(CareerType[careerOfWeapon[type] ?? CareerType.All]);

const qualities = [1, 2, 3, 4, 5];

/** An item's own skill of this kind gives attack, which counts far more than a hero's. */
const attackSkill = '10001';
const attackPower = 50;

/** An owned item: one piece of equipment, or a stack of something that is counted. */
@Serializable()
export class ItemInfo extends SkilledRecord {
  static readonly ID_CHANGE = notice('id-change');
  static readonly COUNT_CHANGE = notice('count-change');
  static readonly STATE_CHANGE = notice('state-change');

  /** Language keys by quality. The texts of the second list colour a name. */
  static readonly QualityNames = ['', ...qualities.map((quality) => `Quality_${quality}`)];
  static readonly QualityColors = ['', ...qualities.map((quality) => `QualityColor_${quality}`)];

  @JsonProperty() private _ID = 0;
  @JsonProperty() private _count = 0;
  @JsonProperty() private _state = false;
  @JsonProperty() level = 0;
  @JsonProperty() quality = 0;
  attributes: readonly AttributeInfo[] = [];

  constructor() {
    super();
    this.unSerializeList.push('attributes');
  }

  get ID(): number {
    return this._ID;
  }

  set ID(id: number) {
    if (id !== this._ID) this.changeProperty(ItemInfo.ID_CHANGE);
    this._ID = id;
  }

  get count(): number {
    return this._count;
  }

  set count(count: number) {
    if (count !== this._count) this.changeProperty(ItemInfo.COUNT_CHANGE);
    this._count = count;
  }

  /** Whether a hero wears it. Weapons never count as worn: one serves every hero of its career. */
  get state(): boolean {
    return this._state;
  }

  set state(isWorn: boolean) {
    if (isWorn !== this._state) this.changeProperty(ItemInfo.STATE_CHANGE);
    this._state = isWorn;
  }

  get config(): ItemConfig {
    return ConfigData.itemConfig.get(this._ID)!;
  }

  /** Takes over what the item's row says. */
  RefreshItemData(): void {
    this.level = this.config.Level;
    this.quality = this.config.Quality;
    this.attributes = this.config.getAttributeInfos();
  }

  /** Builds one skill for each attribute, and works out what they give. */
  InitSkills(): void {
    if (this.attributes.length === 0) return;
    const missing = this.attributes.find(({ id }) => !ConfigData.skillConfigs.has(id));
    if (missing) throw new Error(`道具 ${this.ID} 属性不存在 ${missing.id}`);
    this.setSkills(
      this.attributes.map(({ id }) => id),
      this.attributes.map(({ level }) => level),
    );
  }

  /** Combat power. */
  get fight(): number {
    return this.attributes.reduce(
      (sum, { id, level }) => sum + (id === attackSkill ? attackPower * level : skillPower(id, level)),
      0,
    );
  }

  GetAttributeInfoById(id: string): AttributeInfo | null {
    return this.attributes.find((attribute) => attribute.id === id) ?? null;
  }

  GetQualityName(): string {
    return GetLangStr(ItemInfo.QualityNames[this.quality] ?? '');
  }

  GetQualityItemName(): string {
    return ItemInfo.GetItemNameByQuality(GetLangStr(this.config.Name), this.quality);
  }

  /** The name as rich text in the colour of its quality. */
  static GetItemNameByQuality(name: string, quality: number): string {
    const key = ItemInfo.QualityColors[quality];
    return key ? StringUtil.Format(GetLangStr(key), name) : name;
  }

  static IsCareerWeapon(item: ItemInfo, career: CareerType): boolean {
    const owner = careerOfWeapon[item.config.WeaponType];
    return owner === CareerType.All || owner === career;
  }
}
