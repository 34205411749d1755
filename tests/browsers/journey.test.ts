import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import type { Label, UINode } from '../../src/engine/ui';
import { enterArena } from '../play/fighter';
import { follow, growUp, openGame, passTime, press, see, skipTutorial, waitFor } from '../play/player';
import { closeEyes, compare, type Look, look } from './look';
import { type BrowserName, openOther, type Phone } from './webdriver';

type Widths = Record<string, number>;

/** The widths of all texts on the stage, in its pixels. */
const measure = (page: Page): Promise<Widths> =>
  page.evaluate(() => {
    const labelsIn = (node: UINode): Label[] => [
      ...('textWidth' in node ? [node as Label] : []),
      ...node.children.flatMap(labelsIn),
    ];
    return Object.fromEntries(labelsIn(engine.stage).map(({ text, textWidth }) => [text, textWidth]));
  });

/** What a player has seen, by the name of the moment. */
interface Seen {
  widths: Widths;
  looks: Record<string, Look>;
}

/** Squares that may look different. In a battle, people, sparks and names are elsewhere each time. */
const mostUnlike = (moment: string) => (moment === 'arena' || moment === 'night' ? 12 : 1);

/** From here on, chance is the same for everybody. */
const seed = (page: Page) => page.evaluate(() => engine.random.seed(7));

async function begin(page: Page): Promise<void> {
  await passTime(page, 0);
  await closeEyes(page);
  await seed(page);
}

/** Hears the story out, hides in the first night, closes the game there, and fights in the arena from the lobby. */
async function play(page: Page): Promise<Seen> {
  const seen: Seen = { widths: {}, looks: {} };
  const note = async (moment: string) => {
    seen.looks[moment] = await look(page);
    Object.assign(seen.widths, await measure(page));
  };
  await begin(page);
  await waitFor(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  await note('story');
  await press(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  await see(page, 'StartGame');
  await note('map');
  await follow(page, 'StartGame');
  await waitFor(page, 'Rebirth/StoryDialog', 'start_btn');
  await seed(page);
  await press(page, 'Rebirth/StoryDialog', 'start_btn');
  await skipTutorial(page);
  await waitFor(page, 'Battle/BattleView', 'SkillBtn_0');
  await passTime(page, 100, 25); // what is announced there goes by itself
  await note('night');
  await growUp(page);
  await begin(page);
  await press(page, 'Sign/Sign', 'btnClose');
  await waitFor(page, 'Lobby/LobbyView', 'buyBtn');
  await passTime(page, 100, 10);
  await note('lobby');
  await seed(page);
  await enterArena(page);
  await passTime(page, 100, 10); // the cards come
  await note('choice');
  await press(page, 'SelectSkill/SelectSkill', 'skill_icon_0');
  await waitFor(page, 'Battle/BattleView', 'Joystick');
  await note('arena');
  return seen;
}

const query = '?step&lang=en';
const phones: Phone[] = [
  { width: 375, height: 667, pixels: 2 }, // makes its pictures smaller
  { width: 390, height: 844, pixels: 3 },
];
const names: BrowserName[] = ['webkit', 'firefox'];

/** In Chromium, once for each phone. */
const usual = new Map<Phone, Promise<Seen>>();

async function playAsUsual(phone: Phone): Promise<Seen> {
  const { page } = await openGame(query, undefined, phone);
  return play(page);
}

test.concurrent.each(phones.flatMap((phone) => names.map((name) => ({ name, ...phone, phone }))))(
  'the game plays in $name at $width x $height, and looks as usual',
  async ({ name, phone }) => {
    if (!usual.has(phone)) usual.set(phone, playAsUsual(phone));
    const other = await openOther(name, phone);
    try {
      await other.goto(inject('address') + query);
      const [here, there] = await Promise.all([play(other as unknown as Page), usual.get(phone)!]);
      const both = Object.keys(there.widths).filter((text) => here.widths[text]);
      expect(both.length).toBeGreaterThan(30);
      const odd = both.filter((text) => Math.abs(here.widths[text]! / there.widths[text]! - 1) > 0.02);
      expect(odd.map((text) => [text, there.widths[text], here.widths[text]])).toEqual([]);
      const unlike = Object.entries(there.looks).map(([moment, usual]) => {
        const { length } = compare(usual, here.looks[moment]!).filter((difference) => difference > 60);
        return [moment, length] as const;
      });
      expect(unlike.filter(([moment, squares]) => squares > mostUnlike(moment))).toEqual([]);
    } finally {
      other.close();
    }
  },
);
