/*
 * Keeps the buffs of one holder and carries out what they do at their occasion: on coming, at
 * intervals, on ending, or when the holder fires a shot. The effects themselves run through
 * SkillExecutor, with the holder as their source. Each frame first lets time pass for all buffs
 * and then removes those whose time is over. Adding and removing one buff only reports the change,
 * so whoever calls them also has to commit.
 */
import { notice } from '../../../app/notice';
import { type BuffEffectType, ExecuteTime, FindRangeType } from '../../../data/config/skill-codes';
import type { EffectConfig, SearchConfig } from '../../../data/config/skills';
import { BuffHolder } from '../../../data/stats/buff-holder';
import type { ComponentHolder } from '../../../data/stats/component-holder';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { EntityType } from '../entity/kinds';
import type { Actor } from './actor';
import { FrontSectorInfo } from './areas';
import type { BuffInfo } from './buff-info';
import type { BulletEntity } from './bullet-entity';
import { LiveList } from './live-list';
import { SkillExecutor } from './skill-executor';

/** The buffs of a fighter, box or projectile. */
export class BuffComponent extends BuffHolder {
  static readonly ADD_BUFF = notice<[buff: BuffInfo]>('add-buff');
  static readonly REMOVE_BUFF = notice<[buff: BuffInfo]>('remove-buff');

  private readonly list = new LiveList<BuffInfo>();
  /**
   * Kept between frames to save a new array each time; it is emptied before use.
   */
  private readonly toRemoveBuffs: BuffInfo[] = [];
  private frontSectorInfo: FrontSectorInfo | null = null;

  /** In the order in which they came. */
  get buffs(): readonly BuffInfo[] {
    return this.list.items;
  }

  getBuffById(id: string): BuffInfo | null {
    // If several buffs share the id, the one that came first is found.
    for (const buff of this.buffs) if (buff.config.ID === id) return buff;
    return null;
  }

  HasBuffBySkill(skill: SkillInfo, id: string): boolean {
    for (const buff of this.buffs) if (buff.skill === skill && buff.config.ID === id) return true;
    return false;
  }

  GetBuffBySkillAndType(skill: SkillInfo, type: BuffEffectType): BuffInfo | null {
    for (const buff of this.buffs) if (buff.skill === skill && buff.config.EffectType === type) return buff;
    return null;
  }

  /** The caller commits. */
  AddBuff(buff: BuffInfo): void {
    // This happens before the buff is in the list, so an effect that looks through the holder's
    // buffs does not find it yet.
    if (buff.config.Occasion === ExecuteTime.ADD)
      SkillExecutor.ExecuteBuffAddEffect(buff.target, buff.target, buff);
    this.list.add(buff);
    this.changeProperty(BuffComponent.ADD_BUFF, buff);
  }

  /** Takes it out first: what it does at its end may end all buffs of its holder. */
  RemoveBuff(buff: BuffInfo): void {
    // A buff that is already gone stops here. So its end is carried out once, even if another
    // buff's end has removed it in the meantime.
    if (!this.list.remove(buff)) return;
    // A buff that acted on coming is undone now, while one that waits for its end acts now. For
    // other occasions nothing more happens to the holder.
    if (buff.config.Occasion === ExecuteTime.ADD) SkillExecutor.ExecuteRemoveBuff(buff.target, buff);
    if (buff.config.Occasion === ExecuteTime.DISAPPEARS) this.ExecuteBuff(buff);
    this.changeProperty(BuffComponent.REMOVE_BUFF, buff);
    const fx = buff.config.Fx && buff.target.battleData.fxComponent.GetFxEntityByBuff(buff);
    if (fx) fx.lifeTime = 0;
  }

  /** Those that this skill has given to others stay. */
  RemoveAllBuffBySkill(skill: SkillInfo): void {
    // Backwards, because each removal shortens the list. What a buff does at its end may remove
    // others too, so the index can point past the end, where `buff` is undefined.
    for (let i = this.buffs.length - 1; i >= 0; i--) {
      const buff = this.buffs[i];
      if (buff?.skill === skill) this.RemoveBuff(buff);
    }
  }

  RemoveAllBuff(): void {
    for (let i = this.buffs.length - 1; i >= 0; i--) {
      const buff = this.buffs[i];
      if (buff) this.RemoveBuff(buff);
      this.commit();
    }
  }

  frameUpdate(delta: number): void {
    const { list, toRemoveBuffs } = this;
    if (list.items.length === 0) return;
    toRemoveBuffs.length = 0;
    for (let buff = list.first(); buff; buff = list.next()) {
      // Acts before its time is taken off, so a buff whose interval and time run out in the same
      // frame still acts: 0.99 seconds at intervals of 0.33 make three times.
      if (buff.config.Occasion === ExecuteTime.TIME) this.tick(buff, delta);
      buff.time -= delta;
      if (buff.time <= 0) toRemoveBuffs.push(buff);
    }
    // Removal waits until the walk is over. One buff's end may already have removed a later one of
    // these; RemoveBuff then does nothing for it.
    for (const buff of toRemoveBuffs) {
      this.RemoveBuff(buff);
      this.commit();
    }
  }

  /** What the buffs of who fires a projectile add to it. */
  prepareShot(bullet: BulletEntity): void {
    // The bullet is the target here and the holder the source, so the effect changes the shot and
    // not the shooter.
    for (const buff of this.buffs)
      if (buff.config.Occasion === ExecuteTime.ATTACK_BEFORE)
        SkillExecutor.ExecuteBuff(buff.target, bullet, buff);
  }

  /** At most once in a frame; what is left over counts for the next interval. */
  private tick(buff: BuffInfo, delta: number): void {
    buff.interval -= delta;
    if (buff.interval > 0) return;
    this.ExecuteBuff(buff);
    // Added instead of set anew, to keep the rhythm: with an interval of 0.33 and frames of 0.25
    // the rest goes from 0.08 to -0.17, the buff acts, and 0.16 remain.
    buff.interval += buff.config.Interval;
  }

  private ExecuteBuff(buff: BuffInfo): void {
    const search = buff.search;
    // Without a sector to search, the effect goes from the holder to himself.
    if (search?.Type !== FindRangeType.FrontSector) SkillExecutor.ExecuteBuff(buff.target, buff.target, buff);
    else
      for (const target of this.FindFrontSectorEntity(search, buff))
        SkillExecutor.ExecuteBuff(buff.target, target, buff);
  }

  /** Whoever is there, of any side: each effect knows whom it reaches. */
  private FindFrontSectorEntity(search: SearchConfig, { target, skill }: BuffInfo): readonly Actor[] {
    const { pos, forward } = target.moveComponent;
    this.frontSectorInfo ??= new FrontSectorInfo();
    this.frontSectorInfo.SetData(pos, search.GetRange(skill.level), forward, search.GetAngle(skill.level));
    // The method can be handed over bare because it is an arrow function that stays bound to its
    // sector.
    return target.battleData.entityComponent.GetRangeEntity(
      this.frontSectorInfo.IsInRange,
      EntityType.Hero | EntityType.Chest,
    );
  }

  override runPassive(holder: ComponentHolder, skill: SkillInfo, effect: EffectConfig): void {
    const actor = holder as Actor;
    // The holder is both source and target. Effect types without an executor, or whose executor
    // has no ExecuteSkill, are passed over silently.
    SkillExecutor.GetExecutorByType(effect.Type)?.ExecuteSkill?.(actor, actor, skill, effect);
  }
}
