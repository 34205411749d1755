import type { BaseSystem } from '../../../../app/base-system';
import { Script2DMediator } from '../../../../app/script-mediators';
import type { UINode } from '../../../../engine/ui';
import type { BattleData } from '../../../rules/match/battle-data';
import { partOfWay } from '../../world/part-of-way';
import { isSeenEnemy } from '../../world/seen-enemy';
import { ScreenSpots } from '../overhead/screen-spots';

const faint = 0.4;
/** Part of the way that a control goes in a sixtieth of a second. */
const pace = 0.15;
/** Stage pixels from where somebody stands up to his shoes, and from his middle to his edge for each unit of his radius. */
const soles = 13;
const girth = 95;
/** Pictures from one look at who stands where to the next: nobody sees a tenth of a second. */
const pause = 6;

/** Lets the player see the enemies behind parts of a view, such as his pad and buttons. */
export class FaintControls extends Script2DMediator<BaseSystem<undefined, BattleData>> {
  /** The controls with an enemy behind them. */
  private readonly hiding = new Set<UINode>();
  private pictures = 0;

  constructor(
    private readonly view: UINode,
    private readonly controls: readonly UINode[],
  ) {
    super();
  }

  override doInit(): Promise<void> {
    this.attachTo(this.view);
    return super.doInit();
  }

  lateUpdate(ms: number): void {
    const part = partOfWay(pace, ms / 1000);
    if (this.pictures++ % pause === 0) this.look();
    for (const control of this.controls) {
      const wanted = this.hiding.has(control) ? faint : 1;
      if (Math.abs(wanted - control.alpha) > 0.01) control.alpha += (wanted - control.alpha) * part;
    }
  }

  private look(): void {
    this.hiding.clear();
    for (const control of this.controls)
      if (control.visible && this.hidesEnemy(control)) this.hiding.add(control);
  }

  private hidesEnemy(control: UINode): boolean {
    const { stageData: battle } = this;
    const spots = ScreenSpots.of(battle);
    const { x: left, y: top } = control.localToGlobal();
    const { width, height } = control;
    return battle.entityComponent.players.some((fighter) => {
      if (!isSeenEnemy(fighter, battle)) return false;
      const spot = spots.get(fighter);
      const edge = fighter.moveComponent.r * girth;
      const [x, y] = [spot.x - left, spot.y - soles - edge - top];
      return x > -edge && x < width + edge && y > -edge && y < height + edge;
    });
  }
}
