import { beforeEach, expect, test } from 'vitest';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType } from '../../../rules/entity/kinds';
import { type Play, startFight } from '../fixtures';

let play: Play;
beforeEach(async () => {
  play = await startFight();
});

function offer(...ids: string[]): void {
  const { skillComponent } = play.player;
  skillComponent.setSelectSkills(
    ids.map((id) => new SkillInfo(id, 2)),
    [],
  );
  skillComponent.commit();
}

const levelOf = (id: string) => play.player.skillComponent.GetSkillByConfigId(id)?.level;

test('a new level offers skills, and the chosen one is learnt and counted', () => {
  const { view, host, battle, player } = play;
  offer('51', '52');
  expect([view.SkillIcon_2.visible, view.SkillIcon_3.visible]).toEqual([true, false]);
  player.currentAttribute.SkillCount = 1;
  host.tap(view.SkillIcon_2);
  expect([levelOf('51'), levelOf('52'), view.SkillChoose.visible]).toEqual([undefined, 1, false]);
  expect([...battle.skillSelectCount]).toEqual([['52', 1]]);
});

test('a second level waits until the first choice is made', () => {
  const { view, host, player } = play;
  player.currentAttribute.SkillCount = 2;
  offer('51');
  offer('52');
  host.tap(view.SkillIcon_1);
  expect([levelOf('51'), levelOf('52')]).toEqual([1, undefined]);
  expect([view.SkillChoose.visible, player.currentAttribute.SkillCount]).toEqual([true, 1]);
});

test('the bonus comes at once and only once, and its video is owed', async () => {
  const { host, view, battle, player } = play;
  player.currentAttribute.hp = 10;
  host.tap(view.BtnAd);
  play.pass();
  battle.damageComponent.ShowDamage();
  expect(player.currentAttribute.hp).toBeGreaterThan(10);
  expect([view.BtnAd.visible, battle.advanceConsume, battle.isDoubleDamage]).toEqual([false, 1, false]);
});

test('against a boss the bonus doubles the damage', async () => {
  play = await startFight(BattleType.Boss);
  play.host.tap(play.view.BtnAd);
  expect([play.battle.isDoubleDamage, play.reports]).toEqual([true, ['911001']]);
});

test('nobody owes a video for a bonus that can help no more', () => {
  const { view, host, battle, player } = play;
  player.currentAttribute.hp = 0;
  host.tap(view.BtnAd);
  expect(battle.advanceConsume).toBe(0);
  player.revive(battle);
  offer('51');
  battle.flowData.jumpToState(GameState.GameOver);
  offer('52');
  expect([view.BtnAd.visible, view.SkillChoose.visible]).toEqual([false, false]);
});
