import { LogicData } from '../../../../app/logic-data';
import { Dictionary } from '../../../../app/utils/dictionary';
import { EMath } from '../../../../app/utils/e-math';
import type { BaseEntity } from '../base-entity';

/** Hate is there or not: more than 1 is still 1. */
export class HateInfo {
  private _hateCount = 0;

  constructor(
    readonly enemy: BaseEntity,
    count: number,
  ) {
    this.hateCount = count;
  }

  get hateCount(): number {
    return this._hateCount;
  }

  set hateCount(count: number) {
    this._hateCount = EMath.Clamp01(count);
  }
}

/** Whom a ghost king hunts, and by whom a ghost mini is hunted. */
export class HateComponent extends LogicData {
  readonly hates = new Dictionary<BaseEntity, HateInfo>();

  constructor(private readonly owner: BaseEntity) {
    super();
  }

  isHate(enemy: BaseEntity): boolean {
    return (this.hates.get(enemy)?.hateCount ?? 0) > 0;
  }

  isNotHate(enemy: BaseEntity): boolean {
    return !this.isHate(enemy);
  }

  addHate(enemy: BaseEntity, count: number): void {
    const hate = this.hates.get(enemy);
    if (hate) hate.hateCount += count;
    else this.hates.set(enemy, new HateInfo(enemy, count));
  }

  removeHate(enemy: BaseEntity, count: number): void {
    const hate = this.hates.get(enemy);
    if (!hate) return;
    hate.hateCount -= count;
    if (hate.hateCount <= 0) this.hates.delete(enemy);
  }

  /** Nobody hunts its owner any more, and the owner hunts nobody. */
  removeAllEnemyHate(): void {
    for (const enemy of [...this.hates.keyList]) {
      enemy.GetComponent(HateComponent)?.removeHate(this.owner, 1);
      this.removeHate(enemy, 1);
    }
  }
}
