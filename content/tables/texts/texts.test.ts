/*
 * Checks the merged texts for rules that types can't hold: equal placeholders in all languages,
 * keys that the code asks for, and lengths that fit. The first test tries the parser on small
 * inputs, and the others read the finished map. Most collect the offenders and compare them with
 * an empty list, so a failure names them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import all from './index';
import { texts } from './words';

test('a line needs a key and three languages', () => {
  expect(texts('# remark\n\nhi | 你好 | = | Hello<br>you').get('hi')).toEqual(['你好', '你好', 'Hello\nyou']);
  expect(() => texts('hi | 你好 | Hello')).toThrow('three languages');
  expect(() => texts('hi | 1 | 2 | 3\nhi | 1 | 2 | 3')).toThrow('twice');
});

test('all languages fill in the same values', () => {
  // Sorted, because languages may put {0} and {1} in a different order; a place used twice must
  // still be used twice everywhere.
  const places = (text: string) => [...text.matchAll(/\{\d\}/g)].sort().join();
  expect([...all].filter(([, words]) => new Set(words.map(places)).size > 1)).toEqual([]);
});

/** The keys that code asks for by name. */
const asked = (source: string): string[] =>
  [
    /(?:GetLangStr|languageData\.GetString)\(\s*'([^']+)'/g,
    /(?:new TextMediator|CreateUnChangeTextAndAdd)\([^,()]+,\s*'([^']+)'/g,
  ].flatMap((call) => [...source.matchAll(call)].map(([, key]) => key!));

test('every text that the code names exists', () => {
  // Tries the patterns first, since patterns that match nothing would let the search below pass.
  expect(asked("AppData.GetLangStr('lv'); new TextMediator(view.tip, 'soldOut')")).toEqual(['lv', 'soldOut']);
  const src = join(import.meta.dirname, '../../../src');
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' });
  const missing = files
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .flatMap((file) => asked(readFileSync(join(src, file), 'utf8')).map((key) => ({ file, key })))
    .filter(({ key }) => !all.has(key));
  expect(missing).toEqual([]);
});

test('words on buttons are short', () => {
  const buttons =
    `BackTips_yes BackTips_no task_btn_getReward task_btn_getAgain task_btn_refresh task_btn_received
    task_btn_toBeGet FirstPack_get FirstPack_getted BattleResultRebirth_continue BattleResultRebirth_toLobby
    BattleResultRebirth_again BattleResultRebirth_addFighting GhostResult_btnWin GhostResult_btnLose Duomaomao_select
    Duomaomao_again ad_GhostTime GhostKingAddTime_ad GhostMiniRevive_ad MiJing_challenge MiJing_sweeping
    Rebirth_zhuagui freeCoin EquipType_1 EquipType_6 FuWenType_3 toggle_role`.split(/\s+/);
  // The limits are 5 characters in Chinese and 10 in English. A button whose key is gone makes the
  // destructuring throw, so that fails too.
  const long = buttons.filter((key) => {
    const [cn, tw, en] = all.get(key)!;
    return cn.length > 5 || tw.length > 5 || en.length > 10;
  });
  expect(long).toEqual([]);
});

test('what a skill on offer does stands in one line with its level', () => {
  const effects = [...all].filter(([key]) => /^(skill_[56]\d|upgrade_[a-z]+)_Desc$/.test(key));
  // Eleven skills, 51 to 61, and two upgrades. The fixed count fails when the pattern stops
  // matching, which would leave the length check with nothing to test.
  expect(effects).toHaveLength(13);
  expect(effects.filter(([, [, , en]]) => en.length > 12)).toEqual([]);
});
