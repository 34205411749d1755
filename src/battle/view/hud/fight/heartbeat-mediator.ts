import type { AnySystem } from '../../../../app/base-system';
import type { Updatable } from '../../../../app/updatable';
import { EMath } from '../../../../app/utils/e-math';
import { createView } from '../../../../engine/ui';
import { SoundDefine } from '../../../../services/audio/sound-define';
import { ScreenMediator } from '../../../../services/screen-mediator';
import { GameState } from '../../../rules/entity/game-state';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';

/** Seconds between two beats, at the first sign of danger and in the midst of it. */
const [calm, wild] = [1.3, 0.42];
/** So much fear makes the phone tremble, too, for some milliseconds. */
const panic = 0.6;
const tremble = 25;

/** How far the edges' red leaves the picture on the side that is away from the danger, at most; stage pixels. */
const aside = 700;

/**
 * Whoever is in danger hears his own heart, the faster the worse it is, and the edges of the picture beat with it, most of
 * all where the danger is.
 */
export class HeartbeatMediator extends ScreenMediator<AnySystem> implements Updatable {
  readonly view = createView('Battle/Fear');
  /** Seconds until the next beat. */
  private rest = 0;

  /** `fearOf` answers how much somebody has to fear now, from 0 to 1, and `side` from where: below 0 is left. */
  constructor(
    private readonly fearOf: (player: BattleEntity) => number,
    private readonly side = () => 0,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    this.app.layerSystem.addTo3DSpriteLayer(this.view);
    this.runFrames(this);
    return super.doInit();
  }

  frameUpdate(delta: number): void {
    this.rest -= delta;
    if (this.rest > 0) return;
    const fear = this.fearOf(this.stageData.playerInfo);
    if (fear <= 0) return;
    this.rest = EMath.Lerp(calm, wild, fear);
    const side = this.side();
    this.view.left = Math.min(0, -side * aside);
    this.view.right = Math.min(0, side * aside);
    this.view.alpha = EMath.Lerp(0.5, 1, fear);
    this.view.ani1.play();
    this.app.audioSystem.playSound(SoundDefine.SFX_HEART, 1, EMath.Lerp(0.3, 1, fear));
    if (fear > panic) this.app.platformSystem.zhendong(tremble);
  }
}

/** Part of his hit points from which on a fighter fears for his life. */
const weak = 0.3;

/** Outside the circle every bite is worse than the last, and the weak have few left. Inside, only the weak have to fear. */
export function fearInFight({
  battleData,
  moveComponent,
  currentAttribute,
  attributeComponent,
}: BattleEntity): number {
  if (battleData.isNotThisState(GameState.Fight) || currentAttribute.IsDead) return 0;
  const health = currentAttribute.hp / attributeComponent.maxHpValue;
  const isSafe = battleData.entityComponent.isInSafeArea(moveComponent.pos);
  return isSafe ? Math.max(0, 1 - health / weak) * panic : EMath.Lerp(1, 0.65, health);
}
