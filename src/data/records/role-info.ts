/*
 * Keeps the state of one hero: fragments, status, skills and the items worn in equipment and rune
 * slots. A slot saves only the `unique` of its item and holds the item itself just in memory.
 * Combat power is summed from the hero's own skills and the worn items, and is kept until
 * `CalcFight` runs again. Setters announce changes with `changeProperty`; of the methods here,
 * `wear` also commits them.
 */
import { GetLangStr } from '../../app/language';
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../config/config-data';
import type { RoleConfig } from '../config/fighters';
import { EquipType, type ItemConfig } from '../config/items';
import { JumpType } from '../config/jump-type';
import type { SkillInfo } from '../stats/skill-info';
import type { ItemInfo } from './item-info';
import { skillPower } from './power';
import { SkilledRecord } from './skilled-record';

/** What the equipment slots hold, in their order. */
const slotTypes = [
  EquipType.Weapon,
  EquipType.Shoe,
  EquipType.Ring,
  EquipType.Head,
  EquipType.Clothe,
  EquipType.Legs,
];

/** A place of a hero for one item. */
abstract class WornSlot extends LogicData {
  @JsonProperty() private readonly _pos: number;
  /** Tells which item of the inventory is worn. */
  @JsonProperty() unique: string | null = null;
  /**
   * Not saved. After loading, it has to be found again by `unique`, and until then the slot counts
   * as empty.
   */
  private _itemInfo: ItemInfo | null = null;

  constructor(pos = 0) {
    super();
    this._pos = pos;
    this.unSerializeList.push('_itemInfo');
  }

  protected abstract tellChange(): void;

  get pos(): number {
    return this._pos;
  }

  get itemInfo(): ItemInfo | null {
    return this._itemInfo;
  }

  set itemInfo(item: ItemInfo | null) {
    // Compared by identity, so setting the same item again tells nothing. This setter leaves
    // `unique` as it is; `wear` keeps the two in step.
    if (item !== this._itemInfo) this.tellChange();
    this._itemInfo = item;
  }

  /** Puts an item into the slot, or nothing, and answers what was there. */
  wear(item: ItemInfo | null): ItemInfo | null {
    // Read before the setter replaces it, since the caller gets it back.
    const earlier = this._itemInfo;
    this.itemInfo = item;
    this.unique = item?.unique ?? null;
    this.commit();
    return earlier;
  }
}

@Serializable()
export class EquipInfo extends WornSlot {
  static readonly EQUIP_CHANGE = notice('EQUIP_CHANGE');

  protected override tellChange(): void {
    this.changeProperty(EquipInfo.EQUIP_CHANGE);
  }

  static GetEquipTypeByPos(pos: number): EquipType {
    // Position 1 gives the shoe; a position outside the list, such as 9, gives the weapon.
    return slotTypes[pos] ?? EquipType.Weapon;
  }
}

/** Any rune may go into any open slot. */
@Serializable()
export class RuneInfo extends WornSlot {
  static readonly RUNE_CHANGE = notice('rune-change');

  protected override tellChange(): void {
    this.changeProperty(RuneInfo.RUNE_CHANGE);
  }
}

/**
 * The numbers go into the saved record through `_status`, so changing one would give stored heroes
 * another status.
 */
export enum RoleStatus {
  Locked = 0,
  Obtainable = 1,
  Owned = 2,
  InUse = 3,
}

/** A hero, owned or not. */
@Serializable()
export class RoleInfo extends SkilledRecord {
  static readonly STATUS_CHANGE = notice('status-change');
  static readonly FRAGMENT_CHANGE = notice('fragment-change');
  /**
   * The increase is negative when power falls: from 100 to 80 it carries 100 and -20.
   */
  static readonly FIGHT_V_UP = notice<[change: [before: number, increase: number]]>('fight-v-up');

  @JsonProperty() roleId = 0;
  @JsonProperty({ type: EquipInfo }) equipInfos: EquipInfo[] = [];
  @JsonProperty({ type: RuneInfo }) runeInfos: RuneInfo[] = [];
  @JsonProperty() private _fragment = 0;
  @JsonProperty() private _status = RoleStatus.Locked;
  private _fight = 0;

  constructor() {
    super();
    this.unSerializeList.push('_fight');
  }

  get fragment(): number {
    return this._fragment;
  }

  set fragment(count: number) {
    if (count !== this._fragment) this.changeProperty(RoleInfo.FRAGMENT_CHANGE);
    this._fragment = count;
  }

  get status(): RoleStatus {
    return this._status;
  }

  set status(status: RoleStatus) {
    if (status !== this._status) this.changeProperty(RoleInfo.STATUS_CHANGE);
    this._status = status;
  }

  get config(): RoleConfig {
    // Needs a `roleId` that has a row in the table; the skills, the unlock text and the combat
    // power all read from here.
    return ConfigData.roleConfig.get(this.roleId)!;
  }

  /** Builds the skills of the hero's row, and works out what they give. */
  InitSkills(): void {
    this.setSkills(this.config.Skills, this.config.SkillLevels);
  }

  /**
   * Passing null takes the item off. The slot must already exist in `equipInfos`, or the call
   * throws.
   */
  AddEquip(type: EquipType, item: ItemInfo | null): ItemInfo | null {
    return this.equipInfos[this.GetPosByType(type)]!.wear(item);
  }

  AddRune(pos: number, item: ItemInfo | null): ItemInfo | null {
    // The position is not checked: a slot that is not in the list throws.
    return this.runeInfos[pos]!.wear(item);
  }

  GetPosByType(type: EquipType): number {
    // `indexOf` answers -1 for a type without a slot, which becomes 0, the weapon's place.
    return Math.max(slotTypes.indexOf(type), 0);
  }

  GetEquipInfoByType(type: EquipType): EquipInfo | undefined {
    return this.equipInfos[type - 1];
  }

  /** The first slot where this rune would be better than what is there. */
  GetRuneInfoByType(rune: ItemInfo): RuneInfo | null {
    // Only runes of the same type are compared; one of another type is never replaced, however
    // weak it is.
    const isWorse = (worn: ItemInfo) =>
      worn.config.EquipType === rune.config.EquipType && worn.fight < rune.fight;
    // An empty slot takes any rune, but an earlier slot with a weaker one of its type wins over
    // it. Null means that no slot would gain.
    return this.runeInfos.find(({ itemInfo }) => !itemInfo || isWorse(itemInfo)) ?? null;
  }

  /** How the hero can be had. */
  GetUnlockDesc(): string {
    const { UnlockCondition, ConditionValue, WayDesc } = this.config;
    const ways: Partial<Record<number, string>> = {
      [JumpType.LevelRewardSystem]: StringUtil.Format(GetLangStr('role_lv_unLock'), ConditionValue),
      [JumpType.SignSystem]: StringUtil.Format(GetLangStr('role_sgin_unLock'), ConditionValue),
      [JumpType.ShowTips]: GetLangStr(WayDesc),
    };
    // Several ways are joined without a separator, and a way that has no text above adds nothing.
    return UnlockCondition.map((way) => ways[way] ?? '').join('');
  }

  /** Combat power, as last computed; 0 after every start. */
  get fight(): number {
    return this._fight;
  }

  /** Combat power as the hero is now. Tells nobody. */
  get fightNow(): number {
    const { Skills, SkillLevels } = this.config;
    // A skill without a level in the row counts as level 0.
    const own = Skills.map((id, i) => this.GetAttributeFight(id, SkillLevels[i] ?? 0));
    const worn = [...this.getEquipItems(), ...this.getRuneItems()].map((item) => item.fight);
    return [...own, ...worn].reduce((sum, power) => sum + power, 0);
  }

  CalcFight(): void {
    const fight = this.fightNow;
    // 0 stands for not yet computed, so the first result is stored silently. Later, a rise from
    // 100 to 130 tells 100 and 30. This must come before the new value is stored, because the old
    // one is part of the message.
    if (this._fight !== 0 && fight !== this._fight) {
      this.changeProperty(RoleInfo.FIGHT_V_UP, [this._fight, fight - this._fight]);
    }
    this._fight = fight;
  }

  GetAttributeFight(id: string, level: number): number {
    return skillPower(id, level);
  }

  /** The row of what he holds. No hero of the player's stands without a weapon. */
  get weapon(): ItemConfig | undefined {
    return this.equipInfos[0]?.itemInfo?.config;
  }

  getEquipItems(): ItemInfo[] {
    return itemsIn(this.equipInfos);
  }

  getRuneItems(): ItemInfo[] {
    return itemsIn(this.runeInfos);
  }

  getEquipSkills(): SkillInfo[] {
    // Skills of the equipment only; runes are left out.
    return this.getEquipItems().flatMap((item) => item.skills);
  }
}

function itemsIn(slots: readonly WornSlot[]): ItemInfo[] {
  // An empty slot turns into an empty list, which `flatMap` drops, so the items stay in slot order
  // without gaps.
  return slots.flatMap(({ itemInfo }) => itemInfo ?? []);
}
