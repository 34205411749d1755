import { beforeAll, expect, test } from 'vitest';
import { loadTables, startWith } from '../../data/fixtures';
import { boardText } from './fixtures';
import { offeredWeapon } from './offered-weapon';

beforeAll(loadTables);

/** Weapon 53 costs 5.4 × 10^18 at first, 50 a tenth of that, 49 a twentieth. */
test.each([
  ['a player on his way is offered the cheapest near his best', 59, '1', 0, 10052],
  ['whoever has them all gets the same while he can pay it', 60, '1e19', 0, 10053],
  ['when he has bought it too often he gets one of which he can pay twenty', 60, '1e19', 100, 10049],
  ['without coins he gets the first one', 60, '1', 100, 10001],
])('%s', async (_, level, coin, bought, offered) => {
  const app = await startWith({ merge_info: boardText(level, []) });
  const { userInfo, mergeData } = app.appData;
  userInfo.coin = coin;
  for (let id = 10053; id <= 10056; id++) for (let n = 0; n < bought; n++) mergeData.ChangeBuyCount(id);
  expect(offeredWeapon(app).ID).toBe(offered);
});
