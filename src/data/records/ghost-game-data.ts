import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';

/** Hide-and-seek: how often the player may still draw his side again today. */
@Serializable()
export class GhostGameData extends LogicData {
  static readonly MaxFreeCount = 3;

  @JsonProperty() private _free_count = GhostGameData.MaxFreeCount;

  get free_count(): number {
    return this._free_count;
  }

  set free_count(count: number) {
    this._free_count = count;
  }

  resetFreeCount(): void {
    this._free_count = GhostGameData.MaxFreeCount;
  }
}
