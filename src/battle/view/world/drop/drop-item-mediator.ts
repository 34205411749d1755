import { type Object3D, Vector3 } from 'three';
import { EquipType, ItemType } from '../../../../data/config/items';
import type { ItemInfo } from '../../../../data/records/item-info';
import { engine } from '../../../../engine';
import type { Point } from '../../../../engine/core/maths';
import { restart } from '../../../../engine/scene';
import type { MoveComponent } from '../../../rules/entity/components/move-component';
import { partOfWay } from '../part-of-way';

/** In seconds: everything lies still at first; then experience bursts out, and the rest lies there to be seen. */
const times = { still: 0.6, burst: 0.5, rest: 2, flight: 0.5 };
/** Units a second in which experience bursts out. */
const burstSpeed = 2;
/** Part of the way to its receiver that a drop flies in a sixtieth of a second. */
const flownPart = 5 / 60;

const way = new Vector3();

/** Shows something that drops and flies to whoever earned it. It is his already. */
export class DropItemMediator {
  private receiver!: MoveComponent;
  private isExp = false;
  private readonly burst = new Vector3();
  private time = 0;

  constructor(readonly owner: Object3D) {}

  SetData(receiver: MoveComponent, { config }: ItemInfo, start: Point): void {
    const { owner, burst } = this;
    const { random } = engine;
    this.receiver = receiver;
    this.isExp = config.Type === ItemType.Exp;
    this.time = 0;
    burst.set(random.next() * 2 - 1, 0.8, random.next() * 2 - 1).setLength(burstSpeed);
    owner.position.copy(start);
    owner.scale.setScalar(1);
    owner.visible = true;
    restart(owner);
    if (config.Type === ItemType.Equip) this.showKind(EquipType[config.EquipType]);
  }

  /** Gear of one quality has one model with all kinds in it. */
  private showKind(kind: string | undefined): void {
    for (const child of this.owner.children) child.visible = child.name === 'Light' || child.name === kind;
  }

  /** Answers whether it has arrived. */
  move(seconds: number): boolean {
    this.time += seconds;
    const { owner, receiver, isExp, burst } = this;
    const waiting = times.still + (isExp ? times.burst : times.rest);
    if (this.time > waiting) {
      owner.position.lerp(receiver.pos, partOfWay(flownPart, seconds));
      if (!isExp) owner.scale.setScalar(Math.max(1 - (this.time - waiting), 0.1));
    } else if (isExp && this.time > times.still) {
      way.subVectors(receiver.pos, owner.position).normalize();
      owner.position.addScaledVector(burst, seconds).addScaledVector(way, seconds);
      burst.multiplyScalar(Math.max(1 - seconds * 2, 0));
    }
    return this.time > waiting + times.flight;
  }
}
