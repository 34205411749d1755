import type { SkillInfo } from '../../../data/stats/skill-info';
import type { Target } from '../entity/registry/distances';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { frameTime } from '../match/battle-loop';
import { DamageComponent } from '../match/damage-component';
import { BuffComponent } from '../skill/buff-component';
import type { BuffInfo } from '../skill/buff-info';

/** So near the king sees for himself who becomes furniture. */
const beforeHim = 4;
/** Seconds for which a skill that has touched a ghost counts as what has caught it. */
const grasp = 3;

/** What the ghost king has done in a hunt, and those whom he has found. */
export interface Chased {
  /** By the ids of his skills. */
  casts: Record<string, number>;
  /** Ghosts that fell soon after a skill had touched them. */
  catches: Record<string, number>;
  /** How often a found ghost of the computer became furniture again, and how often right before the king. */
  hidAgain: number;
  hidBeforeKing: number;
}

/** Watches a game of hide-and-seek. */
export class Chase {
  readonly chased: Chased = { casts: {}, catches: {}, hidAgain: 0, hidBeforeKing: 0 };
  /** When each skill has last touched a ghost, in seconds of the battle. */
  private readonly touches = new Map<object, Map<string, number>>();
  private readonly cooldowns: number[] = [];
  private readonly found = new Set<BattleEntity>();

  constructor(private readonly battleData: BattleData) {
    battleData.damageComponent.regist(DamageComponent.SHOW_DAMAGE, this, this.addBlow);
    for (const { buffComponent } of battleData.entityComponent.players)
      buffComponent.regist(BuffComponent.ADD_BUFF, this, this.addBuff);
  }

  private get now(): number {
    return this.battleData.frames * frameTime;
  }

  private addBlow([, , target]: readonly [number, number, Target]): void {
    const { source, skill } = this.battleData.damageComponent.current!;
    this.touch(source, target, skill);
  }

  private addBuff({ source, target, skill }: BuffInfo): void {
    this.touch(source, target, skill);
  }

  private touch(source: object, ghost: object, { id: skill }: SkillInfo): void {
    if (source !== this.battleData.bossInfo) return;
    const before = this.touches.get(ghost) ?? new Map<string, number>();
    this.touches.set(ghost, before.set(skill, this.now));
  }

  /** Once a frame. */
  look(): void {
    this.lookAtKing();
    for (const ghost of this.battleData.entityComponent.players)
      if (ghost !== this.battleData.bossInfo && !ghost.isBunShin) this.lookAt(ghost);
  }

  /** A slot begins to cool down with each cast. */
  private lookAtKing(): void {
    const { casts } = this.chased;
    this.battleData.bossInfo!.weaponComponent.slot.forEach(({ cd, skillInfo }, i) => {
      if (skillInfo && cd > (this.cooldowns[i] ?? 0)) casts[skillInfo.id] = (casts[skillInfo.id] ?? 0) + 1;
      this.cooldowns[i] = cd;
    });
  }

  private lookAt(ghost: BattleEntity): void {
    const { bossInfo } = this.battleData;
    const { currentAttribute, modelComponent, moveComponent } = ghost;
    if (currentAttribute.IsDead) {
      this.addCatch(ghost);
      return;
    }
    if (!ghost.aIConfig) return;
    if (modelComponent.isRoleModel) this.found.add(ghost);
    else if (this.found.delete(ghost)) {
      this.chased.hidAgain += 1;
      if (bossInfo!.moveComponent.IsPosInRange(moveComponent.pos, beforeHim)) this.chased.hidBeforeKing += 1;
    }
  }

  private addCatch(ghost: BattleEntity): void {
    const { catches } = this.chased;
    for (const [skill, time] of this.touches.get(ghost) ?? [])
      if (this.now - time < grasp) catches[skill] = (catches[skill] ?? 0) + 1;
    this.touches.delete(ghost);
  }
}
