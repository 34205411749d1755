import type { Page } from 'playwright-core';
import { growUp, isThere, openGame, press, pressIfThere, until, waitFor } from './player';

/** Pictures a second, and how many pass between two looks at the battle. */
const rate = 12;
const moment = 4;
/** Moments after which a fight should be over. */
const patience = (5 * 60 * rate) / moment;
/** Pixels by which the thumb moves the pad. */
const push = 30;

const lobby = 'Lobby/LobbyView';

/** Somebody who knows the tutorial, has beaten some levels and holds a mighty sword. */
export async function openAsHero(
  BeatLevel: number,
  query = '?step&scale=0.25',
  before?: (page: Page) => Promise<unknown>,
) {
  const records = {
    Guide: '{"_guideIndex":15}',
    isFirstBattle: '3',
    sign_info: '{"_day":7}', // no gift greets him
    Rebirth_Data: JSON.stringify({ BeatLevel }),
  };
  const { page, faults } = await openGame(query, async (page) => {
    await before?.(page);
    await page.addInitScript((texts) => {
      if (localStorage.length === 0) Object.assign(localStorage, texts);
    }, records);
  });
  await waitFor(page, lobby, 'btn_rebirth');
  await page.evaluate(() => {
    const items = localStorage.getItem('item_info')!;
    localStorage.setItem('item_info', items.replace('"_ID":10001,', '"_ID":10058,'));
  });
  await growUp(page);
  await waitFor(page, lobby, 'btn_rebirth');
  await page.evaluate(() => engine.random.seed(7)); // else even he is beaten now and then
  return { page, faults };
}

/** Goes from the lobby to the choice before a fight, past the offer that may come between them. */
export async function enterArena(page: Page): Promise<void> {
  const offer = ['WeapSkinTrial/WeapSkinTrial', 'btn_close'] as const;
  const isReady = () => isThere(page, 'SelectSkill/SelectSkill', 'skill_icon_0');
  await press(page, lobby, 'btn_pvp');
  await until(page, async () => (await isReady()) || isThere(page, ...offer));
  if (await isReady()) return;
  await press(page, ...offer);
  await until(page, isReady);
}

/** Where the hero stands, seen from the middle of the map. The camera follows him from a fixed place. */
const place = (page: Page): Promise<[x: number, z: number]> =>
  page.evaluate(() => {
    const camera = engine.world.scenes.map((scene) => scene.getObjectByName('Main Camera')).find(Boolean)!;
    return [camera.position.x, camera.position.z + 20];
  });

/** Draws only the last of its pictures: the processor would need most of the time for them. */
const passMoment = (page: Page) =>
  page.evaluate(
    async ([rate, moment]) => {
      const { display } = engine.host as unknown as { display: { draw?: () => void } };
      for (let picture = 1; picture <= moment; picture++) {
        if (picture < moment) display.draw = () => {};
        else delete display.draw; // its own method shows again
        engine.show(1000 / rate);
        await playFrames(0, 0);
      }
    },
    [rate, moment] as const,
  );

/** A thumb on the pad. It walks to the middle of the map, where all must meet, and around what stands in the way. */
export class Thumb {
  private readonly last = { x: 0, z: 0 };
  private turns = 0;
  private rest = 0;

  constructor(
    private readonly page: Page,
    private readonly pad: { x: number; y: number },
  ) {}

  async steer(): Promise<void> {
    const { last, pad, page } = this;
    const [x, z] = await place(page);
    const isStuck = Math.hypot(x - last.x, z - last.z) < 0.3 && Math.hypot(x, z) > 3;
    Object.assign(last, { x, z });
    this.rest = isStuck ? 4 : this.rest - 1;
    if (isStuck) await this.pressAgain();
    else if (this.rest < 0) this.turns = 0;
    const angle = Math.atan2(z, x) + 1.2 * this.turns;
    await page.mouse.move(pad.x + push * Math.cos(angle), pad.y + push * Math.sin(angle));
  }

  /** The pad forgets whoever presses it before the fight begins, or while he lies. */
  private async pressAgain(): Promise<void> {
    const { mouse } = this.page;
    this.turns += 1;
    await mouse.up();
    await mouse.move(this.pad.x, this.pad.y);
    await mouse.down();
  }
}

/** Takes what a fight offers: a skill at a new level, and another life for a video. */
async function takeOffers(page: Page): Promise<void> {
  await pressIfThere(page, 'Battle/BattleView', 'SkillIcon_1');
  await pressIfThere(page, 'Revive/Revive', 'btn_ad');
  await pressIfThere(page, 'Revive/BossRevive', 'btn_ad');
}

/** Fights until the result can be pressed: one thumb steers, and keys strike. */
export async function fight(
  page: Page,
  result: 'BattleResult/BattleRsltRank' | 'Boss/BossResult',
): Promise<void> {
  await press(page, 'SelectSkill/SelectSkill', 'skill_icon_0');
  const thumb = new Thumb(page, await waitFor(page, 'Battle/BattleView', 'Joystick'));
  for (let passed = 0; !(await isThere(page, result, 'BtnReward')); passed++) {
    if (passed > patience) throw new Error('The fight does not end');
    await thumb.steer();
    for (const key of ['Space', String((passed % 3) + 1)]) await page.keyboard.press(key);
    await takeOffers(page);
    await passMoment(page);
  }
  await page.mouse.up();
}
