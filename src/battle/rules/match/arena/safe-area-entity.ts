import { notice } from '../../../../app/notice';
import type { MapConfig } from '../../../../data/config/maps';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { CampComponent } from '../../entity/components/camp-component';
import type { BattleEntity } from '../../fighter/battle-entity';
import { SkillExecutor } from '../../skill/skill-executor';
import type { BattleData } from '../battle-data';
import { HazardEntity } from '../hazard-entity';

/** Seconds between the bites of the poison, and between a step's beginning and its shrinking. */
const hitInterval = 1.5;
const warning = 1;

/** How many bites in a row somebody has taken outside. Each one hurts more. */
class HitEntityInfo {
  hit = 0;

  constructor(readonly entity: BattleEntity) {}
}

/** The circle of an arena around the world's middle. It shrinks, and poison hurts everyone outside. */
export class SafeAreaEntity extends HazardEntity {
  static readonly RADIUS_CHANGE = notice<[radius: number]>('radius-change');
  static readonly SAFE_AREA_START_CHANGE = notice('safe-area-start-change');

  readonly minRadius = 10;
  readonly nick = '毒圈';
  /** In the order in which they were registered. */
  readonly hitEntityData = new Map<string, HitEntityInfo>();
  skill: SkillInfo | null = null;
  private _radius = 120;
  private _safeAreaStartTime = 0;
  /** The next step of the map's schedule. */
  private step = 0;
  /** Seconds that the current step still has, and how fast it shrinks the circle. */
  duration = 0;
  private speed = 0;

  constructor(battleData: BattleData) {
    super(battleData, CampComponent.SafeAreaCamp);
    this.radius = battleData.mapInfo.GetSafeAreaRadius();
    this.changeSkill();
  }

  get radius(): number {
    return this._radius;
  }

  set radius(radius: number) {
    if (radius !== this._radius) this.changeProperty(SafeAreaEntity.RADIUS_CHANGE, radius);
    this._radius = radius;
  }

  /** Above 0 the circle is about to shrink, below 0 it does; 0 is rest. */
  get safeAreaStartTime(): number {
    return this._safeAreaStartTime;
  }

  set safeAreaStartTime(seconds: number) {
    if (seconds !== this._safeAreaStartTime) this.changeProperty(SafeAreaEntity.SAFE_AREA_START_CHANGE);
    this._safeAreaStartTime = seconds;
  }

  addToHit(entities: readonly BattleEntity[]): void {
    for (const entity of entities) {
      if (!this.hitEntityData.has(entity.unique))
        this.hitEntityData.set(entity.unique, new HitEntityInfo(entity));
    }
  }

  cleanHitInfo(entity: BattleEntity): void {
    const info = this.hitEntityData.get(entity.unique);
    if (info) info.hit = 0;
  }

  override frameUpdate(delta: number): void {
    const { pvpConfig } = this.battleData.mapInfo;
    if (!pvpConfig || !this.isAtWork) return;
    this.followSchedule(pvpConfig);
    if (this.safeAreaStartTime > 0) {
      this.safeAreaStartTime -= delta;
      this.commit();
    }
    if (this.safeAreaStartTime < 0) this.shrink(delta);
    this.strike(delta, hitInterval);
  }

  private followSchedule({ TimeSteps, Durations, Speeds }: MapConfig): void {
    const { battleData, step } = this;
    const begin = TimeSteps[step];
    if (begin === undefined || battleData.startTime === undefined) return;
    if (battleData.now() - battleData.startTime <= begin * 1000) return;
    this.duration = Durations[step]!;
    this.speed = Speeds[step]!;
    this.safeAreaStartTime = warning;
    this.step += 1;
    if (this.step < TimeSteps.length) this.changeSkill();
  }

  /** A circle that shrank too far is put right in the next frame. */
  private shrink(delta: number): void {
    this.duration -= delta;
    if (this.radius > this.minRadius) this.radius -= this.speed * delta;
    else this.radius = this.minRadius;
    if (this.duration < 0) this.safeAreaStartTime = 0;
    this.commit();
  }

  /** Each step of the schedule may have its own poison. */
  private changeSkill(): void {
    const id = this.battleData.mapInfo.pvpConfig?.Skills[this.step];
    if (id === undefined) return;
    if (this.skill) this.skillComponent.removeSkill(this.skill);
    this.skill = new SkillInfo(id, 1);
    this.skillComponent.AddSkill(this.skill);
  }

  /** One bite. */
  override hit(): void {
    for (const info of this.hitEntityData.values()) {
      const { entity } = info;
      if (entity.currentAttribute.IsDead || this.holds(entity)) info.hit = 0;
      else this.hurt(info);
    }
  }

  /** Somebody on the edge is inside. */
  private holds({ moveComponent }: BattleEntity): boolean {
    return (
      moveComponent.pos.distanceToSquared(this.moveComponent.pos) <= (this.radius + moveComponent.r) ** 2
    );
  }

  private hurt(info: HitEntityInfo): void {
    const { entity } = info;
    if (this.skill) {
      this.skill.level = info.hit;
      SkillExecutor.ExecuteSkill(this, entity, this.skill);
    }
    // a deadly bite has cleared the count
    if (entity.currentAttribute.IsAlive) info.hit += 1;
    if (entity.aIConfig) entity.statusComponent.isMove = 0;
  }
}
