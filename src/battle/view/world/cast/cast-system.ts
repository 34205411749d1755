import { SoundComponent } from '../../../rules/entity/components/sound-component';
import { BulletComponent } from '../../../rules/skill/bullet-component';
import type { CastEntity } from '../../../rules/skill/cast-entity';
import { WarnComponent } from '../../../rules/skill/warn-component';
import { playSoundAt } from '../sound-at';
import { ViewPool } from '../view-pool';
import { CastItemMediator } from './cast-item-mediator';
import { PassingSystem } from './passing-system';
import { rowsToCome } from './skills-to-come';

export const CastPool = new ViewPool((owner) => new CastItemMediator(owner));

/** Shows what flies or lies about to strike somebody, and what warns of a blow. */
export class CastSystem extends PassingSystem<CastEntity, CastItemMediator> {
  protected override readonly pool = CastPool;
  protected override readonly rootName = 'BulletRoot';
  /** Casts are used again and again, so each is listened to only once. */
  private readonly heard = new WeakSet<CastEntity>();

  override async doInit(): Promise<void> {
    const { warnComponent, bulletComponent } = this.battleData;
    this.listen(warnComponent, WarnComponent.ADD_CAST, this.OnAddCast);
    this.listen(warnComponent, WarnComponent.REMOVE_CAST, this.hide);
    this.listen(bulletComponent, BulletComponent.ADD_BULLET, this.OnAddCast);
    this.listen(bulletComponent, BulletComponent.REMOVE_BULLET, this.hide);
    await super.doInit();
  }

  protected override getModels(): Map<string, number> {
    const rows = rowsToCome(this.battleData).flatMap(({ projectiles }) => projectiles);
    return new Map(rows.map(({ Res, Pool }) => [Res, Pool]));
  }

  private OnAddCast(cast: CastEntity): void {
    this.show(cast, cast.url);
    if (this.heard.has(cast)) return;
    this.heard.add(cast);
    this.listen(cast.soundComponent, SoundComponent.PLAY_SOUND, (sound, causer) =>
      playSoundAt(cast, sound, this.app, causer),
    );
  }
}
