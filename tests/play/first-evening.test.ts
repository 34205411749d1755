import { expect, test } from 'vitest';
import { openGame, phone, type Visit } from './player';

/** Places on the screen, in the game's own pixels. */
type Place = readonly [x: number, y: number];
const endOfStory: Place = [200, 1126];
const wayBack: Place = [60, 112];
const buy: Place = [375, 1172];
const slots: readonly Place[] = [113, 288].map((x) => [x, 780]);
const takeWeapon: Place = [195, 1075];

const scale = phone.width / 750;

const patience = 40;

/** Presses a place, again if need be, until the game has answered. */
async function press({ page }: Visit, [x, y]: Place, hasAnswered: () => unknown): Promise<void> {
  for (let tries = 0; tries < patience; tries++) {
    await page.touchscreen.tap(x * scale, y * scale);
    await page.waitForTimeout(1000);
    if (await hasAnswered()) return;
  }
  throw new Error(`The game does not answer at ${x}, ${y}`);
}

async function drag({ page }: Visit, from: Place, to: Place): Promise<void> {
  const [start, end] = [from, to].map(([x, y]) => [x * scale, y * scale] as const);
  await page.mouse.move(...start!);
  await page.mouse.down();
  await page.mouse.move(...end!, { steps: 8 });
  await page.mouse.up();
}

/** The weapons on the merge board's first slots, as the device keeps them. */
const weapons = ({ page }: Visit): Promise<string> =>
  page.evaluate(() =>
    JSON.parse(localStorage.getItem('merge_info')!)
      ._slots.slice(0, 4)
      .map((slot: { _propItemInfo: { _PropId: number } | null }) => slot._propItemInfo?._PropId ?? '-')
      .join(' '),
  );

/** Hears the story out, looks at the map and goes home. */
async function goToLobby(visit: Visit): Promise<void> {
  const reports = new Set<string>();
  visit.page.on('console', (message) => reports.add(message.text()));
  await press(visit, endOfStory, () => reports.has('EventRequest : Rebirth'));
  await press(visit, wayBack, () => reports.has('EventRequest : 1009'));
}

test('a new player buys two weapons, merges them, and finds all of it the next day', async () => {
  const visit = await openGame();
  const { page, faults } = visit;
  await goToLobby(visit);
  await press(visit, buy, async () => (await weapons(visit)) === '10001 10001 10001 -');
  await drag(visit, slots[1]!, slots[0]!);
  await press(visit, takeWeapon, async () => (await weapons(visit)) === '10002 - 10001 -');

  await page.reload();
  await goToLobby(visit);
  expect(await weapons(visit)).toBe('10002 - 10001 -');
  await press(visit, buy, async () => (await weapons(visit)) === '10002 10001 10001 -');
  expect(faults).toEqual([]);
});
