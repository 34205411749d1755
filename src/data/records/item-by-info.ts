import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';

/** How often something happened, by an id. */
@Serializable()
export class ItemByInfo extends LogicData {
  @JsonProperty() id: number;
  @JsonProperty() count: number;

  constructor(id = 0, count = 0) {
    super();
    this.id = id;
    this.count = count;
  }
}

/** Counts one more, from nothing if need be. */
export function countUp(list: ItemByInfo[], id: number): void {
  const entry = list.find((other) => other.id === id);
  if (entry) entry.count += 1;
  else list.push(new ItemByInfo(id, 1));
}
