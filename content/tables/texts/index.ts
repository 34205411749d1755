/** All texts of the game, each key once. */
import { Fault } from '../../faults';
import battle from './battle';
import chat from './chat';
import chests from './chests';
import common from './common';
import dans from './dans';
import gear from './gear';
import guide from './guide';
import hero from './hero';
import heroes from './heroes';
import items from './items';
import lobby from './lobby';
import names from './names';
import screens from './screens';
import shop from './shop';
import skills from './skills';
import stats from './stats';
import story from './story';
import type { Texts, Words } from './words';

const sources = {
  battle,
  chat,
  chests,
  common,
  dans,
  gear,
  guide,
  hero,
  heroes,
  items,
  lobby,
  names,
  screens,
  shop,
  skills,
  stats,
  story,
};

/** Keys that only rows of tables name: a text whose row is gone must go, too. */
export const keysOfRows = [chat, chests, dans, gear, heroes, items, skills, story].flatMap((texts) => [
  ...texts.keys(),
]);

const all = new Map<string, Words>();
for (const [file, texts] of Object.entries(sources))
  for (const [key, words] of texts) {
    if (all.has(key))
      throw new Fault(`content/tables/texts/${file}.ts: "${key}" stands in another file, too`);
    all.set(key, words);
  }
export default all as Texts;
