import { GetRandomInt } from '../../../../app/utils/random';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { type Point, type ReadonlyVector3, Vector3 } from '../../../../engine/core/maths';
import { Route } from '../../../../engine/navigation';
import { SlotType } from '../../entity/components/weapon-slot';
import { PathUtils } from '../../entity/path-utils';
import type { Target } from '../../entity/registry/distances';
import type { BattleEntity } from '../../fighter/battle-entity';
import { castSlotSkill } from '../../match/cast-slot-skill';

/** Frames after which the way to somebody who moves is looked up again, and to who stays where he is. */
const wayFrames = { moving: 20, still: 120 };
/** How near a corner of the way counts as reached. */
const nearEnough = 0.2;
/** Who gets no farther than so many metres in a frame is held up, and after so many frames tries it sideways for a while. */
const held = { way: 0.005, frames: 60, detour: 45 };

/** Frames from one tap of a thumb to the next, now fewer, now more. */
const rhythm = [12, 31] as const;
/** Frames for which a button pauses after a tap that it takes. */
const pause = 30;
/** The buttons in the order in which he looks at them. */
const buttons = [SlotType.Skill_3, SlotType.Skill_2, SlotType.Skill_1, SlotType.Assist, SlotType.Attack];

const way = new Vector3();

export function flatDistance(a: Readonly<Point>, b: Readonly<Point>): number {
  return Math.sqrt((a.x - b.x) ** 2 + (a.z - b.z) ** 2);
}

/** What a player's thumbs can do: steer, and press the buttons of his slots. */
export class Thumbs {
  private path: readonly Point[] | null = null;
  private corner = 0;
  private readonly route = new Route();
  private pathAge = wayFrames.still;
  private readonly goal = new Vector3();
  private readonly last = new Vector3();
  private heldFrames = 0;
  private detour = 0;
  /** 1 is to the left, -1 to the right. */
  private side = 1;
  /** Frames of the battle: when the thumb comes down again, and from when on each button takes a tap again. */
  private nextTap = 0;
  private readonly free = new Map<SlotType, number>();

  constructor(readonly player: BattleEntity) {}

  get pos(): ReadonlyVector3 {
    return this.player.moveComponent.pos;
  }

  stand(): void {
    this.steer(0, 0);
  }

  /** Goes around what stands in the way. */
  walkTo(place: Readonly<Point>): void {
    const { pos } = this;
    this.pathAge += 1;
    if (this.pathAge >= (flatDistance(this.goal, place) > nearEnough ? wayFrames.moving : wayFrames.still)) {
      this.goal.copy(place);
      this.path = PathUtils.findPath(pos, place, this.route);
      this.corner = 0;
      this.pathAge = 0;
    }
    const { path } = this;
    while (path && this.corner < path.length - 1 && flatDistance(path[this.corner]!, pos) < nearEnough)
      this.corner += 1;
    const next = path?.[this.corner] ?? place;
    const [x, z] = [next.x - pos.x, next.z - pos.z];
    if (this.isGoingAround()) this.steer(z * this.side, -x * this.side);
    else this.steer(x, z);
  }

  /** Furniture can leave no room between itself and a wall: then the way leads past its other side. */
  private isGoingAround(): boolean {
    const { isCanMove, isNormalAttacking, isSkillAttacking } = this.player.statusComponent;
    const isWalking = isCanMove && !isNormalAttacking && !isSkillAttacking; // some stand still while they strike
    const isHeld = isWalking && flatDistance(this.last, this.pos) < held.way;
    this.last.copy(this.pos);
    this.heldFrames = isHeld ? this.heldFrames + 1 : 0;
    this.detour -= 1;
    if (this.heldFrames > held.frames) {
      this.side = -this.side;
      this.detour = held.detour;
      this.heldFrames = 0;
    }
    return this.detour > 0;
  }

  /** Straight on, as if the thumb pointed there. */
  steer(x: number, z: number): void {
    const { moveComponent, statusComponent } = this.player;
    const length = Math.sqrt(x * x + z * z);
    const isWalking = length > 0 && statusComponent.isCanMove;
    if (isWalking) moveComponent.rotateDirection = way.set(x / length, 0, z / length);
    statusComponent.isMove = isWalking ? 1 : 0;
    statusComponent.commit();
  }

  /** The ring that his attack shows. */
  get reach(): number {
    return this.player.weaponComponent.slot[SlotType.Attack]!.skillInfo?.skillConfig.IndicateRange ?? 1;
  }

  /** Taps a button if its skill is ready, one button at a time. The attack's is tapped again and again. */
  press(type: SlotType): void {
    const { battleData, weaponComponent } = this.player;
    const { frames } = battleData;
    const slot = weaponComponent.slot[type]!;
    const isReady = slot.skillInfo?.active && (type === SlotType.Attack || slot.cd <= 0);
    if (!isReady || frames < this.nextTap) return;
    this.nextTap = frames + GetRandomInt(...rhythm);
    if (frames < (this.free.get(type) ?? 0)) return;
    this.free.set(type, frames + pause);
    castSlotSkill(this.player, slot);
  }

  /**
   * Taps whatever is ready from so near, skills before the attack. Who knows no better goes by the rings that aims show,
   * and presses what shows none as soon as somebody is within his attack's.
   */
  castAt(
    target: Target,
    reachOf = ({ skillConfig }: SkillInfo) => skillConfig.IndicateRange || this.reach,
  ): void {
    const { slot } = this.player.weaponComponent;
    const distance = this.distanceTo(target);
    for (const type of buttons) {
      const { skillInfo } = slot[type]!;
      if (skillInfo && distance <= reachOf(skillInfo)) this.press(type);
    }
  }

  /** From edge to edge of the other one. */
  distanceTo({ moveComponent }: Target): number {
    return flatDistance(moveComponent.pos, this.pos) - moveComponent.r;
  }

  /** The nearest one that fits. */
  nearest<Kind extends Target>(targets: readonly Kind[], fits: (target: Kind) => boolean): Kind | null {
    let nearest: Kind | null = null;
    let shortest = Number.POSITIVE_INFINITY;
    for (const target of targets) {
      if (target.currentAttribute.IsDead || !fits(target)) continue;
      const distance = this.distanceTo(target);
      if (distance < shortest) [nearest, shortest] = [target, distance];
    }
    return nearest;
  }
}
