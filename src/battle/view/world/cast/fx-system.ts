import { Time } from '../../../../app/utils/time';
import { ConfigData } from '../../../../data/config/config-data';
import { FXType } from '../../../../data/config/skill-codes';
import type { Point } from '../../../../engine/core/maths';
import type { MoveComponent } from '../../../rules/entity/components/move-component';
import { BattleType } from '../../../rules/entity/kinds';
import { BattleEntityComponent } from '../../../rules/entity/registry/battle-entity-component';
import { BattleEntity } from '../../../rules/fighter/battle-entity';
import { FxComponent } from '../../../rules/skill/fx-component';
import type { FxEntity } from '../../../rules/skill/fx-entity';
import { ViewPool } from '../view-pool';
import { AskedFx } from './asked-fx';
import { FxItemMediator, type Seen } from './fx-item-mediator';
import { PassingSystem } from './passing-system';
import { rowsToCome } from './skills-to-come';

export const FxPool = new ViewPool((owner) => new FxItemMediator(owner));

/** Effects that any battle may show, whatever skills there are. */
const usual = ['zhenhan', 'xuanyun', 'wudi', 'jizou', 'gongjibuff', 'huoqiu_bao_yellow', 'zhiyu'];
/** Those that fighters ask for: at a blow, a new level, a new skill and a victory. */
const folder = 'Battle/Prefabs/SpecialEffects/';
const askedModels = { '21_shouji': 8, '16_FX_QX_shengji': 2, '30_FX_QX_shengjijineng': 2, confetti: 1 };
/** Further from whom the player watches, nobody sees an effect. */
const sight = 15;

/** Shows the effects of skills, and those that fighters ask for. */
export class FxSystem extends PassingSystem<Seen, FxItemMediator> {
  protected override readonly pool = FxPool;
  protected override readonly rootName = 'FxRoot';
  private readonly asked = new Set<AskedFx>();
  private readonly spare: AskedFx[] = [];

  override async doInit(): Promise<void> {
    const { fxComponent, entityComponent } = this.battleData;
    this.listen(fxComponent, FxComponent.ADD_FX, this.addFx);
    this.listen(fxComponent, FxComponent.REMOVE_FX, this.hide);
    this.listen(entityComponent, BattleEntityComponent.ADD_PLAYER, this.listenTo);
    for (const player of entityComponent.players) this.listenTo(player);
    await super.doInit();
  }

  private listenTo(player: BattleEntity): void {
    this.listen(player, BattleEntity.PLAYER_BULLET_FX, this.showAt);
    this.listen(player, BattleEntity.PLYA_FOLLOW_FX, this.showWith);
  }

  protected override getModels(): Map<string, number> {
    const rows = [
      ...usual.flatMap((id) => ConfigData.fxConfigs.get(`FX_${id}`) ?? []),
      ...rowsToCome(this.battleData).flatMap(({ fx }) => fx),
    ];
    return new Map([
      ...Object.entries(askedModels).map(([name, count]) => [folder + name, count] as const),
      ...rows.flatMap(({ Type, Path, Pool }) => (Type === FXType.FX ? [[Path, Pool] as const] : [])),
    ]);
  }

  private get isHunt(): boolean {
    return this.battleData.IsThisBattleType(BattleType.Ghost);
  }

  /** What was too far away when it began stays unseen. */
  private isInSight(pos: Point): boolean {
    const { moveComponent } = this.battleData.playerInfo.lookCompnent.lookEntity;
    return this.isHunt || moveComponent.IsPosInRange(pos, sight);
  }

  private addFx(fx: FxEntity): void {
    if (this.isInSight(fx.moveComponent.pos)) this.show(fx, fx.config.Path);
  }

  private showAt(fx: string, direction: Point, pos: Point, seconds: number): void {
    if (this.isInSight(pos)) this.ask(fx, this.takeSpare().beginAt(pos, direction, seconds));
  }

  private showWith(fx: string, followed: MoveComponent, seconds: number): void {
    if (this.isInSight(followed.pos)) this.ask(fx, this.takeSpare().beginWith(followed, seconds));
  }

  private takeSpare(): AskedFx {
    return this.spare.pop() ?? new AskedFx();
  }

  private ask(model: string, fx: AskedFx): void {
    this.asked.add(fx);
    this.show(fx, model);
  }

  protected override follow(): void {
    for (const fx of this.asked) {
      fx.left -= Time.TimeDelta;
      if (fx.left > 0) continue;
      this.asked.delete(fx);
      this.hide(fx);
      this.spare.push(fx);
    }
    super.follow();
  }
}
