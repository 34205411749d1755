import type { BaseSystem } from '../../../../app/base-system';
import { Constants } from '../../../../app/constants';
import { GetLangStr } from '../../../../app/language';
import { SaveUserInfoCmd } from '../../../../data/records/save-cmds';
import { AdSystem } from '../../../../services/ads/ad-system';
import { ScreenMediator } from '../../../../services/screen-mediator';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import type { BattleData } from '../../../rules/match/battle-data';

/** An offer to go on. It closes by itself; an answer that comes later changes nothing. */
export abstract class ReviveScreen extends ScreenMediator<BaseSystem<undefined, BattleData>> {
  protected get battleData(): BattleData {
    return this.stageData;
  }

  protected get player(): BattleEntity {
    return this.battleData.playerInfo;
  }

  override doStart(): Promise<void> {
    this.app.layerSystem.addToTopLayer(this.view);
    return super.doStart();
  }

  /** The other screens of the system stay. */
  protected override close(): void {
    this.system.removeBean(this);
  }

  protected report(code: string | number): void {
    this.app.cpsSystem.EventRequest(String(code));
  }

  protected tellIfExempt(result: number): void {
    if (result === AdSystem.EXEMPT) this.app.tipsSystem.show(GetLangStr(Constants.ad_dispenseTip));
  }

  protected saveUserInfo(): void {
    void new SaveUserInfoCmd(this.app).send();
  }
}
