/*
 * Tracks how many pieces of each suit the player has collected and which suits lend their skills.
 * addSuit creates a record, AddEquip fills it, and the last piece raises its state to CanUnLock;
 * the step to UnLock is left to a caller of the state setter. From then on
 * GetUnlockSuitsSkillsByCareer includes the suit's skills. Career and required pieces are read
 * from ConfigData by ID, so a record needs a row there.
 */
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { Dictionary } from '../../app/utils/dictionary';
import type { CareerType } from '../config/career-type';
import { ConfigData } from '../config/config-data';
import type { EquipSuitConfig } from '../config/items';
import type { SkillInfo } from '../stats/skill-info';
import { SkilledRecord } from './skilled-record';

/**
 * The order of the numbers matters, because the state setter compares them.
 */
export enum SuitState {
  Lock = 0,
  /** Every piece was collected. */
  CanUnLock = 1,
  UnLock = 2,
}

/** A suit of equipment: which of its pieces the player ever owned. */
@Serializable()
export class EquipSuitInfo extends SkilledRecord {
  static readonly SUIT_STATE_CHANGE = notice('suit-state-change');

  @JsonProperty() ID = 0;
  @JsonProperty() private _state = SuitState.Lock;
  @JsonProperty() CollectedEquips: number[] = [];

  get state(): SuitState {
    return this._state;
  }

  /** Only rises. */
  set state(state: SuitState) {
    // Completing a suit that is already at UnLock must not take it back to CanUnLock. An equal
    // state sends no notice either.
    if (state <= this._state) return;
    this._state = state;
    this.changeProperty(EquipSuitInfo.SUIT_STATE_CHANGE);
  }

  get config(): EquipSuitConfig {
    return ConfigData.EquipSuitConfigs.get(this.ID)!;
  }

  get count(): number {
    return this.CollectedEquips.length;
  }

  get maxCount(): number {
    return this.config.Equips.length;
  }

  IsFull(): boolean {
    return this.config.Equips.every((id) => this.CollectedEquips.includes(id));
  }

  /** False for a piece that was collected before. */
  AddEquip(id: number): boolean {
    if (this.CollectedEquips.includes(id)) return false;
    this.CollectedEquips.push(id);
    // Runs after the push so that the new piece counts: if a suit needs 1, 2 and 3 and has 1 and
    // 2, adding 3 makes it full.
    if (this.IsFull()) this.state = SuitState.CanUnLock;
    return true;
  }

  InitAttribut(): void {
    this.setSkills(this.config.Skills, this.config.SkillLevels);
  }
}

/** The collection of suits. Those that are unlocked lend their skills to the heroes of their career. */
@Serializable()
export class EquipSuitData extends LogicData {
  static readonly EQUIP_SUIT_CHANGE = notice('equip-suit-change');

  @JsonProperty({ type: { category: 'Dictionary', subType: EquipSuitInfo } })
  EquipSuit = new Dictionary<number, EquipSuitInfo>();

  equipSuitChange(): void {
    this.changeProperty(EquipSuitData.EQUIP_SUIT_CHANGE);
  }

  /** Starts the collection of a suit. */
  addSuit(id: number): EquipSuitInfo {
    const suit = new EquipSuitInfo();
    suit.ID = id;
    // Looks up the config by ID, so the ID has to be set before.
    suit.InitAttribut();
    this.EquipSuit.set(id, suit);
    return suit;
  }

  GetSuitsByCareer(career: CareerType): EquipSuitInfo[] {
    return this.EquipSuit.filter((suit) => suit.config.Career === career);
  }

  GetUnlockSuitsByCareer(career: CareerType): EquipSuitInfo[] {
    return this.GetSuitsByCareer(career).filter(({ state }) => state === SuitState.UnLock);
  }

  GetUnlockSuitsSkillsByCareer(career: CareerType): SkillInfo[] {
    return this.GetUnlockSuitsByCareer(career).flatMap(({ skills }) => skills);
  }

  /** The one that is nearest to being complete. */
  GetMaxLockSuitByCareer(career: CareerType): EquipSuitInfo | null {
    // A suit at CanUnLock still counts as locked here. Pieces are compared by number, not by
    // share: 3 of 6 beats 2 of 3, and on a tie the earlier suit stays.
    const locked = this.GetSuitsByCareer(career).filter(({ state }) => state !== SuitState.UnLock);
    return locked.reduce<EquipSuitInfo | null>(
      (best, suit) => (best && best.count >= suit.count ? best : suit),
      null,
    );
  }

  GetSuitConfigs(career: CareerType, suitClass: number): EquipSuitConfig[] {
    return ConfigData.EquipSuitConfigs.filter((row) => row.Career === career && row.Class === suitClass);
  }

  IsHaveEquip(id: number): boolean {
    // An item without a row is looked up under 0; where no suit is found, the answer is false.
    const suit = this.EquipSuit.get(ConfigData.itemConfig.get(id)?.Suit ?? 0);
    return suit?.CollectedEquips.includes(id) ?? false;
  }
}
