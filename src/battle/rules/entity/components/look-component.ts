/*
 * Chooses whom the camera follows and tells listeners about it. SetLookType passes a kind on to
 * the matching method, and each of these ends in lookAt, which sets the entity and commits at
 * once. Enemies and mates are counted separately, so going through one list doesn't disturb the
 * place in the other.
 */
import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import type { BattleEntity } from '../../fighter/battle-entity';
import { LookType } from '../kinds';

/** Whom the camera follows in place of its owner. */
export class LookComponent extends LogicData {
  static readonly LOOK_ENTITY_CHANGE = notice('look-entity-change');

  /**
   * Null stands for the owner.
   */
  private _lookEntity: BattleEntity | null = null;
  private enemyIndex = -1;
  private mateIndex = -1;

  constructor(private readonly owner: BattleEntity) {
    super();
  }

  get lookEntity(): BattleEntity {
    return this._lookEntity ?? this.owner;
  }

  set lookEntity(entity: BattleEntity) {
    // Raised even for the same entity, and without a commit, which lookAt adds.
    this._lookEntity = entity;
    this.changeProperty(LookComponent.LOOK_ENTITY_CHANGE);
  }

  resetLookEntity(): void {
    this.lookAt(this.owner);
  }

  LookBoss(): void {
    const { bossInfo } = this.owner.battleData;
    // Without a boss the camera stays where it is.
    if (bossInfo) this.lookAt(bossInfo);
  }

  LookNextEnemy(): void {
    const enemies = this.owner.battleData.entityComponent.getEnemys(this.owner);
    if (enemies.length === 0) return;
    // Starting from -1, the first look goes to index 0. The list is fetched anew each time and may
    // have shrunk: after index 4, three enemies give 5 % 3 = 2, which is still within it.
    this.enemyIndex = (this.enemyIndex + 1) % enemies.length;
    this.lookAt(enemies[this.enemyIndex]!);
  }

  LookNextMate(): void {
    const mates = this.owner.battleData.entityComponent.getMates(this.owner);
    if (mates.length === 0) return;
    this.mateIndex = (this.mateIndex + 1) % mates.length;
    this.lookAt(mates[this.mateIndex]!);
  }

  SetLookType(type: LookType): void {
    if (type === LookType.Self) this.resetLookEntity();
    else if (type === LookType.Boss) this.LookBoss();
    else if (type === LookType.Enemy) this.LookNextEnemy();
    else if (type === LookType.Mate) this.LookNextMate();
    else throw new Error(`no this LookType :${type}`);
  }

  private lookAt(entity: BattleEntity): void {
    this.lookEntity = entity;
    this.commit();
  }
}
