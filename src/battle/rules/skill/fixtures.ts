import type { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleEntity } from '../entity/battle-entity';
import { addFighter, emptyBattle, layFloor } from '../entity/fixtures';
import type { BattleData } from '../match/battle-data';
import { BattleLoop } from '../match/battle-loop';
import type { BattleMode } from '../match/battle-mode';
import { GameState } from '../match/game-state';
import { SafeAreaEntity } from '../match/safe-area-entity';
import { SkillUtils } from './skill-utils';

const side = 60;

/** For tests: an open place where a fight goes on that nobody can win. Needs the tables. */
export function openFight(): { battle: BattleData; pass(seconds: number): void } {
  layFloor(['#'], side);
  const battle = emptyBattle();
  battle.mode = { frameUpdate() {}, secondUpdate() {}, IsGameOver() {} } as unknown as BattleMode;
  battle.entityComponent.safeAreaEntity = new SafeAreaEntity(battle);
  battle.state = GameState.Fight;
  const loop = new BattleLoop(battle);
  return {
    battle,
    pass(seconds) {
      for (let frames = Math.round(seconds * 60); frames > 0; frames--) loop.step();
    },
  };
}

/** For tests: somebody with 100 attack and plenty of hit points, without skills. The middle is at 30, 30. */
export function addHero(battle: BattleData, x: number, z: number, role?: number): BattleEntity {
  const hero = addFighter(battle, { at: [x, z], role });
  const { maxHp, attack, attackSpeed, rotateSpeed } = hero.attributeComponent;
  maxHp.roleValue = 10000;
  attack.roleValue = 100;
  attackSpeed.roleValue = 1;
  rotateSpeed.skillValue = 180;
  hero.currentAttribute.hp = 10000;
  return hero;
}

export function cast(caster: BattleEntity, skill: SkillInfo): void {
  const slot = caster.weaponComponent.slot[Math.max(0, skill.skillConfig.Index - 1)]!;
  SkillUtils.UsePrecast(caster, slot, skill);
  SkillUtils.UseCast(caster, slot, skill);
  SkillUtils.UseSpasticity(caster, slot, skill);
}
