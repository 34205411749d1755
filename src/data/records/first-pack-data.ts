import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { isToday } from '../../app/utils/calendar';
import { ConfigData } from '../config/config-data';
import type { ProductConfig } from '../config/shops';
import { ProductDef } from './product-def';

/** The pack of the first purchase, which is handed out over several days. */
@Serializable()
export class FirstPackData extends LogicData {
  static readonly CHANG_STUTE = notice('chang_Stute');

  /** In milliseconds since the epoch. */
  @JsonProperty() lastDrawTime = 0;
  /** Days claimed so far. */
  @JsonProperty() drawDay = 0;
  @JsonProperty() lastPopTime = 0;

  get CanDraw(): boolean {
    return !isToday(this.lastDrawTime);
  }

  IsGetted(day: number): boolean {
    return this.drawDay >= day;
  }

  /** Whether there is a day left. */
  get Open(): boolean {
    return this.drawDay < ConfigData.FirstPackConfig.size;
  }

  get ProductConfig(): ProductConfig | undefined {
    return ConfigData.ProductConfigs.get(ProductDef.lumfa_tw_fc);
  }

  changeStute(): void {
    this.changeProperty(FirstPackData.CHANG_STUTE);
  }
}
