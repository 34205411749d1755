import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';

/** A chest that fills up with results of the arena. */
@Serializable()
export class BattleresultboxInfo extends LogicData {
  @JsonProperty() ID: number;
  @JsonProperty() exp = 0;
  @JsonProperty() maxExp: number;
  @JsonProperty() ItemID: number;

  constructor(id = 0, maxExp = 0, item = 0) {
    super();
    this.ID = id;
    this.maxExp = maxExp;
    this.ItemID = item;
  }
}

/** The result chests; one of them fills at a time. */
@Serializable()
export class BattleResultBoxData extends LogicData {
  @JsonProperty({ type: { category: 'Array', subType: BattleresultboxInfo } })
  boxList: BattleresultboxInfo[] = [];
  /** Place of the chest that fills now. */
  @JsonProperty() index = 0;

  private get current(): BattleresultboxInfo {
    return this.boxList[this.index]!;
  }

  GetMax(): number {
    return this.current.maxExp;
  }

  GetItemId(): number {
    return this.current.ItemID;
  }

  GetValue(): number {
    return this.current.exp;
  }

  get isFull(): boolean {
    return this.GetValue() >= this.GetMax();
  }

  addExp(amount: number): void {
    this.current.exp += amount;
  }

  ResetCurrent(): void {
    this.current.exp = 0;
  }

  Reset(): void {
    for (const box of this.boxList) box.exp = 0;
  }
}
