/*
 * Measures two kinds of leak with a forced garbage collection around repeated play. One test lets
 * a lobby run for a simulated hour and also checks the income to the last digit, the other goes
 * back and forth between lobby and map. Both warm up before the first measurement, so that what
 * fills once does not count as growth.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import type { BaseStage } from '../app/base-stage';
import type { Handed } from '../app/base-system';
import { RebirthStage } from '../battle/mode/campaign';
import { engine } from '../engine';
import { boardText } from './board/fixtures';
import { openLobby } from './fixtures';
import { LobbyStage } from './lobby-stage';
import { LobbyStageData } from './lobby-stage-data';

/** In bytes. */
async function leastGrowth(round: () => unknown): Promise<number> {
  // Three rounds are measured back to back, each starting from the last reading. Growths of 400,
  // 10 and 390 kB count as 10 kB.
  const growths: number[] = [];
  for (let i = 0, before = usedMemory(); i < 3; i++) {
    await round();
    const now = usedMemory();
    growths.push(now - before);
    before = now;
  }
  return Math.min(...growths); // a leak grows in each, what the machine has yet to tidy up doesn't
}

/** In bytes. */
function usedMemory(): number {
  // The flag only affects contexts created afterwards, so gc is fetched from a new one.
  setFlagsFromString('--expose-gc');
  (runInNewContext('gc') as () => void)();
  return process.memoryUsage().heapUsed;
}

test('an hour in the lobby pays exactly, and takes no memory', async () => {
  const { host, app } = await openLobby({ merge_info: boardText(12, [1, 7, 12]) });
  const { userInfo, mergeData } = app.appData;
  const minute = () => host.step(50, 1200);
  for (let i = 0; i < 5; i++) minute();
  const coins = BigInt(userInfo.coin.replace('.', ''));
  const waits = mergeData.slots.map(({ time }) => time);
  const growth = await leastGrowth(() => {
    for (let i = 0; i < 20; i++) minute();
  });
  // Each slot pays every 7 seconds, and the seconds already waited count: after a wait of 5,
  // floor(3605 / 7) gives 515 payouts, from 0 only 514.
  const payouts = (index: number) => Math.floor((3600 + waits[index]!) / 7);
  const incomes = [0, 1, 2].map((i) => payouts(i) * mergeData.slots[i]!.propItemInfo!.config.ProduceGold);
  const earned = BigInt(userInfo.coin.replace('.', '')) - coins;
  expect(earned).toBe(BigInt(incomes.reduce((sum, income) => sum + income)) * 10n ** 10n);
  expect(growth).toBeLessThan(333_000);
});

test('nothing stays of a lobby that was left, nor of the map', async () => {
  const { host, app } = await openLobby({ merge_info: boardText(9, [1], { 2: 20004, 3: 20003 }) });
  const show = async <Data>(stage: BaseStage<Data>, ...data: Handed<Data>) => {
    app.runWithStage(stage, ...data);
    await host.until(() => stage.isStarted());
    host.step(50, 20);
  };
  const goOut = async (times: number) => {
    for (let i = 0; i < times; i++) {
      await show(new RebirthStage());
      await show(new LobbyStage(), new LobbyStageData());
    }
  };
  await goOut(15); // until every cache is full
  expect(await leastGrowth(() => goOut(5))).toBeLessThan(500_000);
  expect(engine.world.scenes).toHaveLength(2);
});
