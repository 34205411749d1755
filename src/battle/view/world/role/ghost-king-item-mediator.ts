import { Time } from '../../../../app/utils/time';
import { Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { partOfWay } from '../part-of-way';
import { isSeenEnemy } from '../seen-enemy';
import { GhostItemMediator } from './ghost-item-mediator';

/** Part of his victory after which he has celebrated enough. */
const celebrated = 0.8;
/** How clear he grows before whom he hunts, and what part of that in a sixtieth of a second. */
const clear = 0.4;
const pace = 0.15;
/** Farther off nobody is hidden by him. */
const reach = 6;
/** Heights of his belly and his head, how much is hidden around each, and the height of his prey's middle. */
const heights = [1, 2.1];
const halfWidth = 1.2;
const preyHeight = 0.7;

const toKing = new Vector3();
const toPrey = new Vector3();

/** The player who is the king sees his prey through himself. */
export class GhostKingItemMediator extends GhostItemMediator {
  private isCelebrating = false;
  private alpha = 1;

  protected override show(state: string): void {
    this.isCelebrating = state.endsWith('_Victory');
    this.hero?.crossFade(state, 0.2);
  }

  override update(): void {
    super.update();
    if (this.isCelebrating && (this.hero?.normalizedTime ?? 0) > celebrated) this.show('GhostKing_Stand');
    const { roleEntity } = this;
    if (roleEntity.battleData.IsPlayer(roleEntity)) this.growClear(Time.TimeDelta);
  }

  private growClear(seconds: number): void {
    const wanted = this.hidesPrey() ? clear : 1;
    if (this.alpha === wanted) return;
    this.alpha += (wanted - this.alpha) * partOfWay(pace, seconds);
    if (Math.abs(wanted - this.alpha) < 0.02) this.alpha = wanted;
    for (const material of this.materialInfos)
      material.changeColor({ ...material.originalColor, a: material.originalColor.a * this.alpha });
  }

  /** Whether somebody who is no longer disguised stands behind him, as the camera sees it. */
  private hidesPrey(): boolean {
    const { battleData, moveComponent } = this.roleEntity;
    const { camera, entityComponent } = battleData;
    if (!camera) return false;
    const hides = ({ moveComponent: { pos } }: BattleEntity) =>
      heights.some((height) => {
        toKing.copy(moveComponent.pos).setY(height).sub(camera.position);
        toPrey.copy(pos).setY(preyHeight).sub(camera.position);
        const distance = toKing.length();
        return toPrey.length() > distance && toPrey.angleTo(toKing) * distance < halfWidth;
      });
    return entityComponent.players.some(
      (ghost) =>
        ghost.moveComponent.IsPosInRange(moveComponent.pos, reach) &&
        isSeenEnemy(ghost, battleData) &&
        hides(ghost),
    );
  }
}
