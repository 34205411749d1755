import { expect, test } from 'vitest';
import { CareerType } from '../../../../data/config/career-type';
import { BattleType } from '../../entity/kinds';
import type { BattleEntity } from '../../fighter/battle-entity';
import { BattleLoop } from '../../match/battle-loop';
import { lineUp, startBattle } from '../fixtures';

test.each([
  ['warrior', CareerType.Warrior],
  ['archer', CareerType.Archer],
  ['wizard', CareerType.Wizard],
])(
  'a %s who has somebody beside him strikes again and again, and hardly ever turns his back',
  async (_, career) => {
    const battle = await startBattle(BattleType.PvP, 3, career);
    const [, fighter, victim] = battle.entityComponent.players as [unknown, BattleEntity, BattleEntity];
    victim.behaviorTree = null;
    lineUp(
      battle,
      new Map([
        [fighter, 0],
        [victim, 2],
      ]),
    );
    const loop = new BattleLoop(battle);
    const pass = (look: () => void) => {
      for (let frame = 0; frame < 300; frame++) {
        victim.currentAttribute.hp = victim.attributeComponent.maxHpValue;
        loop.step();
        look();
      }
    };
    pass(() => {}); // at first everybody waits
    let turned = 0;
    let struck = 0;
    pass(() => {
      const { pos, forward } = fighter.moveComponent;
      if (forward.x * Math.sign(victim.moveComponent.pos.x - pos.x) < 0) turned += 1;
      if (fighter.statusComponent.isNormalAttacking) struck += 1;
    });
    expect(turned).toBeLessThan(45);
    expect(struck).toBeGreaterThan(60);
  },
);

test('two who have met in the poison draw their fight into the circle', async () => {
  const battle = await startBattle(BattleType.PvP);
  const [, ...rivals] = battle.entityComponent.players;
  const { safeAreaEntity } = battle.entityComponent;
  lineUp(battle, new Map(rivals.map((rival, i) => [rival, 24 + 2 * i])));
  const loop = new BattleLoop(battle);
  let outside = 0;
  for (let second = 0; second < 20; second++) {
    for (let frame = 0; frame < 60; frame++) {
      safeAreaEntity!.radius = 22;
      for (const { currentAttribute, attributeComponent } of rivals)
        currentAttribute.hp = attributeComponent.maxHpValue;
      loop.step();
    }
    if (second >= 5 && rivals.every(({ moveComponent }) => moveComponent.pos.length() > 22)) outside += 1;
  }
  expect(outside).toBeLessThan(4);
});
