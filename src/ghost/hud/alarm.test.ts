/*
 * Plays hunts in which no ghost acts by itself and sets hate, model, time and death by hand, so
 * that each alarm has a known cause. Alarms are counted by their sound, and in the last test the
 * text on the screen is looked at as well.
 */
import { expect, test, vi } from 'vitest';
import { RoleModelType, RoleType } from '../../battle/rules/entity/kinds';
import { findView } from '../../engine/ui';
import { type Hunt, startQuietHunt } from '../fixtures';

/** What the alarm says from now on. */
function alarmsOf({ app }: Hunt): () => number {
  // The spy swallows the sounds and counts from its creation on; what was played earlier is left
  // out.
  const play = vi.spyOn(app.audioSystem, 'playSound').mockReturnValue(undefined);
  return () => play.mock.calls.filter(([sound]) => sound === 'ghost_king/noticed').length;
}

test('who hides is told once that the king has seen him, and again only after he had got away', async () => {
  const hunt = await startQuietHunt(RoleType.GhostMini);
  const { playerInfo, bossInfo } = hunt.battle;
  playerInfo.modelComponent.roleModelType = RoleModelType.Camouflage;
  const alarms = alarmsOf(hunt);
  const counts: number[] = [];
  const after = async (seconds: number) => {
    await hunt.pass(seconds);
    counts.push(alarms());
  };
  playerInfo.hateComponent.addHate(bossInfo!, 1);
  await after(0.1); // only suspected: he still sits there as furniture
  playerInfo.modelComponent.resetModel();
  // He is seen during the whole three seconds, yet the count rises by just one.
  await after(3);
  playerInfo.hateComponent.removeAllEnemyHate();
  // Longer than the four seconds after which being seen is news again.
  await after(4.5);
  playerInfo.hateComponent.addHate(bossInfo!, 1);
  await after(0.1);
  expect(counts).toEqual([0, 1, 1, 2]);
});

test.each([RoleType.GhostMini, RoleType.GhostKing])('side %s learns once who is marked', async (side) => {
  const hunt = await startQuietHunt(side);
  const alarms = alarmsOf(hunt);
  const ghostData = hunt.battle.ghostData!;
  await hunt.pass(1.1);
  const before = alarms();
  // Uses up the time up to the tip, whatever the tables say it is.
  ghostData.subTime(ghostData.getTipTime());
  await hunt.pass(2.1);
  expect([before, alarms()]).toEqual([0, 1]);
});

test('who is caught reads no alarm any more, and hears none when he comes back unseen', async () => {
  const hunt = await startQuietHunt(RoleType.GhostMini);
  const { battle, host, pass } = hunt;
  const { playerInfo, bossInfo } = battle;
  const { stage } = host.engine;
  const isRead = () => findView(stage, 'Ghost/GhostAlarm')!.find('alarm')!.visible;
  playerInfo.modelComponent.resetModel();
  playerInfo.hateComponent.addHate(bossInfo!, 1);
  await pass(0.1);
  const read = [isRead()];
  playerInfo.currentAttribute.hp = 0;
  // Dies while still hated, so the text has to vanish through his death and not because the king
  // lost him.
  playerInfo.die();
  battle.mode.IsGameOver(bossInfo!, playerInfo);
  await pass(0.1);
  read.push(isRead());
  await pass(5);
  // Counted from here, so the alarm before his death does not spoil the expected 0.
  const alarms = alarmsOf(hunt);
  host.tap(findView(stage, 'Revive/GhostMiniRevive')!.btn_ad);
  await pass(1);
  expect([read, playerInfo.colorComponent.Cloaking, alarms()]).toEqual([[true, false], true, 0]);
});
