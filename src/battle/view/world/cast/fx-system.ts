import { ConfigData } from '../../../../data/config/config-data';
import { FXType } from '../../../../data/config/skill-codes';
import { BattleType } from '../../../rules/entity/kinds';
import { FxComponent } from '../../../rules/skill/fx-component';
import type { FxEntity } from '../../../rules/skill/fx-entity';
import { ViewPool } from '../view-pool';
import { FxItemMediator } from './fx-item-mediator';
import { PassingSystem } from './passing-system';
import { rowsToCome } from './skills-to-come';

export const FxPool = new ViewPool((owner) => new FxItemMediator<FxEntity>(owner));

/** Effects that any battle may show, whatever skills there are. */
const usual = ['zhenhan', 'xuanyun', 'wudi', 'jizou', 'gongjibuff', 'huoqiu_bao_yellow', 'zhiyu'];
const ghostSkill = '42000';
/** Further from whom the player watches, nobody sees an effect. */
const sight = 15;

/** Shows the effects of skills. */
export class FxSystem extends PassingSystem<FxEntity, FxItemMediator<FxEntity>> {
  protected override readonly pool = FxPool;
  protected override readonly rootName = 'FxRoot';

  override async doInit(): Promise<void> {
    const { fxComponent } = this.battleData;
    fxComponent.regist(FxComponent.ADD_FX, this, this.addFx);
    fxComponent.regist(FxComponent.REMOVE_FX, this, this.hide);
    await super.doInit();
  }

  override doStop(): Promise<void> {
    const { fxComponent } = this.battleData;
    fxComponent.unregist(FxComponent.ADD_FX, this);
    fxComponent.unregist(FxComponent.REMOVE_FX, this);
    return super.doStop();
  }

  protected override getModels(): Map<string, number> {
    const { entityComponent } = this.battleData;
    const rows = [
      ...usual.flatMap((id) => ConfigData.fxConfigs.get(`FX_${id}`) ?? []),
      ...rowsToCome(entityComponent.players, ...(this.isHunt ? [ghostSkill] : [])).flatMap(({ fx }) => fx),
    ];
    return new Map(rows.flatMap(({ Type, Path, Pool }) => (Type === FXType.FX ? [[Path, Pool]] : [])));
  }

  /** What was too far away when it began stays unseen. */
  private addFx(fx: FxEntity): void {
    const { playerInfo } = this.battleData;
    const { moveComponent } = playerInfo.lookCompnent.lookEntity;
    if (this.isHunt || moveComponent.IsPosInRange(fx.moveComponent.pos, sight)) this.show(fx, fx.config.Path);
  }

  private get isHunt(): boolean {
    return this.battleData.IsThisBattleType(BattleType.Ghost);
  }
}
