import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { Dictionary } from '../../app/utils/dictionary';
import { ConfigData } from '../config/config-data';
import type { ProductConfig } from '../config/shops';
import { IapData } from './iap-data';

/** A pack that can be bought once a day. */
@Serializable()
export class ShopPackInfo extends LogicData {
  static readonly ACTIVE_CHANGE = notice('active-change');

  @JsonProperty() private active = true;
  /** The product id. */
  @JsonProperty() id: string;

  constructor(id = '') {
    super();
    this.id = id;
  }

  /** False once it was bought today. */
  get Active(): boolean {
    return this.active;
  }

  set Active(isActive: boolean) {
    if (isActive !== this.active) this.changeProperty(ShopPackInfo.ACTIVE_CHANGE);
    this.active = isActive;
  }

  get config(): ProductConfig {
    return ConfigData.ProductConfigs.get(this.id)!;
  }
}

/** The purchase shop, with everything that was ever paid. */
@Serializable()
export class ShopIAPData extends LogicData {
  static readonly Gem_1ST_CHANGE = notice('gem-1st-change');

  @JsonProperty({ type: { category: 'Array', subType: ShopPackInfo } }) packList: ShopPackInfo[] = [];
  /** Gems whose bonus for the first purchase is used up. */
  @JsonProperty({ type: { category: 'Dictionary', subType: Number } })
  gem1stRecord = new Dictionary<string, number>();
  @JsonProperty({ type: IapData }) purchases = new IapData();

  Gem1stChange(): void {
    this.changeProperty(ShopIAPData.Gem_1ST_CHANGE);
  }
}
