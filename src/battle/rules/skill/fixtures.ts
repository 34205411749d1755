/*
 * Makes what skill tests need: table rows written in place, a fight whose clock the test moves,
 * and people to cast. A nested row is stored in ConfigData under a new id, and its parent keeps
 * that id, so the code under test reads it like any other row. Usually a test opens a fight, adds
 * heroes, makes a skill, casts it and lets time pass.
 */
import { ConfigData } from '../../../data/config/config-data';
import { CastType, SkillType, TargetType } from '../../../data/config/skill-codes';
import {
  BuffConfig,
  EffectConfig,
  FxConfig,
  ProjectileConfig,
  SearchConfig,
  SkillConfig,
} from '../../../data/config/skills';
import { SkillInfo } from '../../../data/stats/skill-info';
import { addFighter, emptyBattle, layFloor } from '../entity/fixtures';
import { GameState } from '../entity/game-state';
import type { BattleEntity } from '../fighter/battle-entity';
import { SafeAreaEntity } from '../match/arena/safe-area-entity';
import type { BattleData } from '../match/battle-data';
import { BattleLoop } from '../match/battle-loop';
import type { BattleMode } from '../match/battle-mode';

// ---- rows that need no ids of their own

type Cells<Row> = Partial<Omit<Row, 'ID'>>;
interface Search extends Cells<SearchConfig> {}
interface Shot extends Cells<ProjectileConfig> {}
/**
 * Takes whole rows where the stored one has ids: does for Effect, search for SearchRule, fx for
 * Fx. Buffs and effects may hold each other to any depth.
 */
interface BuffRow extends Omit<Cells<BuffConfig>, 'Effect' | 'SearchRule' | 'Fx'> {
  does?: readonly EffectRow[];
  search?: Search;
  fx?: Cells<FxConfig>;
}
interface EffectRow extends Omit<Cells<EffectConfig>, 'Buff' | 'Fx' | 'Projectile'> {
  buffs?: readonly BuffRow[];
  fx?: readonly Cells<FxConfig>[];
  shot?: Shot;
}
interface SkillRow extends Omit<Cells<SkillConfig>, 'Effects' | 'PreCastEffects' | 'SearchRule'> {
  hits?: readonly (readonly EffectRow[])[];
  start?: readonly EffectRow[];
  search?: Search;
}

/**
 * Never set back, so rows of several tests in one run do not overwrite each other. If the first
 * skill has one effect with one buff, they get 900001, 900002 and 900003.
 */
let last = 900000;
const nextId = () => {
  last += 1;
  return last;
};

function addSearch(search: Search | undefined): string {
  if (!search) return '';
  const ID = String(nextId());
  ConfigData.searchConfigs.set(ID, new SearchConfig({ ...search, ID }));
  return ID;
}

function addFx(fx: Cells<FxConfig>): string {
  const ID = String(nextId());
  ConfigData.fxConfigs.set(ID, new FxConfig({ Type: 1, ...fx, ID }));
  return ID;
}

function addShot(shot: Shot | undefined): number {
  if (!shot) return 0;
  const ID = nextId();
  ConfigData.projectileConfigs.set(ID, new ProjectileConfig({ ProjectileType: 1, ...shot, ID }));
  return ID;
}

function addBuff({ does = [], search, fx, ...cells }: BuffRow): string {
  const ID = String(nextId());
  const rest = { Effect: does.map(addEffect), SearchRule: addSearch(search), Fx: fx ? addFx(fx) : '' };
  // The order of the spreads matters: the caller's cells replace the defaults, while the ids of
  // nested rows and the row's own ID come last and cannot be replaced.
  ConfigData.buffConfigs.set(ID, new BuffConfig({ Type: 1, Occasion: 1, Time: 1, ...cells, ...rest, ID }));
  return ID;
}

function addEffect({ buffs = [], fx = [], shot, ...cells }: EffectRow): string {
  const ID = String(nextId());
  const rest = { Buff: buffs.map(addBuff), Fx: fx.map(addFx), Projectile: addShot(shot) };
  ConfigData.effectConfigs.set(ID, new EffectConfig({ Target: TargetType.Any, ...cells, ...rest, ID }));
  return ID;
}

/** For tests: an active skill at level 1 that nobody knows yet. Its effects accept anybody unless told otherwise. */
export function makeSkill({ hits = [], start = [], search, ...cells }: SkillRow): SkillInfo {
  const ID = String(nextId());
  const rows = {
    Effects: hits.map((effects) => effects.map(addEffect)),
    PreCastEffects: start.map(addEffect),
    SearchRule: addSearch(search),
    HitTimes: hits.map(() => 0),
  };
  const usual = { SkillType: SkillType.active, CastType: CastType.ACTIVE };
  // Here the cells come after the rows, so a test may give its own HitTimes in place of the zeros,
  // which let all hits fall at once.
  ConfigData.skillConfigs.set(ID, new SkillConfig({ ...usual, ...rows, ...cells, ID }));
  // Built from the id alone, so the row has to be stored before.
  return new SkillInfo(ID);
}

// ---- people who cast them

/** For tests: an open floor, 60 units wide, and a fight on it that nobody wins. Needs the tables. */
export function openFight() {
  layFloor(['#'], 60);
  const battle = emptyBattle();
  // Has just these three methods. IsGameOver returns undefined, which counts as no, so the fight
  // goes on.
  battle.mode = { frameUpdate() {}, secondUpdate() {}, IsGameOver() {} } as unknown as BattleMode;
  battle.entityComponent.safeAreaEntity = new SafeAreaEntity(battle);
  battle.state = GameState.Fight;
  const loop = new BattleLoop(battle);
  return {
    battle,
    /** Lets seconds pass. */
    pass(seconds: number): void {
      // Only whole frames pass, 60 to a second: 0.3 seconds are 18 frames, and 0.18 are rounded to
      // 11.
      for (let frames = Math.round(seconds * 60); frames > 0; frames--) loop.step();
    },
  };
}

/** For tests: somebody with 100 attack and 1000 hit points who looks along z and turns at once. */
export function addHero(battle: BattleData, x: number, z: number, role?: number): BattleEntity {
  const hero = addFighter(battle, { at: [x, z], role });
  const { maxHp, attack, attackSpeed, rotateSpeed } = hero.attributeComponent;
  maxHp.roleValue = 1000;
  attack.roleValue = 100;
  attackSpeed.roleValue = 1;
  rotateSpeed.skillValue = 180;
  // Raising maxHp does not fill the hit points, so they are set as well.
  hero.currentAttribute.hp = 1000;
  hero.moveComponent.forward = { x: 0, y: 0, z: 1 };
  // Set together with forward, or he would start by turning towards his old direction.
  hero.moveComponent.rotateDirection = { x: 0, y: 0, z: 1 };
  return hero;
}

/** For tests: casts from the slot that the skill's row names, or else from the first. */
export function cast(caster: BattleEntity, skill: SkillInfo): void {
  // Index counts from 1: an Index of 2 means slot[1], and 0 falls back to the first slot.
  const slot = caster.weaponComponent.slot[Math.max(0, skill.skillConfig.Index - 1)]!;
  caster.Cast(slot, skill);
}
