import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { AppLog } from '../../app/app-log';
import { LanguageType } from '../../app/config';
import { appWith } from '../../app/fixtures';
import { engine } from '../../engine';
import { AssetSystem } from '../../services/assets/asset-system';
import { loadTables } from '../fixtures';
import { ConfigData } from './config-data';
import { AIConfig } from './fighters';
import { GetConfigCmd } from './get-config-cmd';
import { EquipType, ItemConfig } from './items';
import { LanguageData } from './language-data';
import { BuffConfig, EffectConfig, SearchConfig, SkillConfig } from './skills';

beforeAll(loadTables);

test('all tables are filled, and chests are found by their group, however often they are read', async () => {
  await loadTables();
  const empty = Object.entries(ConfigData).filter(
    ([, table]) => ('size' in table ? table.size : table.length) === 0,
  );
  expect(empty).toEqual([]);
  expect(ConfigData.itemConfig.get(10001)).toMatchObject({ Type: 6, ProduceGold: 7, isWeapon: true });
  const [group, rows] = [...ConfigData.boxByBoxIdConfigs][0]!;
  expect(rows).toEqual(ConfigData.boxConfigs.filter(({ BoxID }) => BoxID === group));
});

describe('a table that can not be read', () => {
  const texts = { broken: '{"ShopConfig":[', missing: null, without: '{"Other":[]}' };
  let firstAnswer: string | null;
  const asked: string[] = [];
  const alerts: string[] = [];

  const app = (language: number) =>
    appWith({
      cpsSystem: { EventRequest: () => {} },
      localStorageSystem: { GetInt: () => language },
      assetSystem: new AssetSystem(),
      alertSystem: {
        show(text, _type, selector, callback, ...args) {
          alerts.push(text);
          callback?.call(selector!, 1, ...args);
        },
      },
    });

  beforeEach(() => {
    vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    vi.spyOn(engine.assets, 'bytes').mockImplementation(async (url) => {
      const name = url.slice('config/'.length, -'.json'.length);
      const isFirst = !asked.includes(name);
      asked.push(name);
      const text = name === 'ShopConfig' && isFirst ? firstAnswer : `{"${name}":[]}`;
      return text === null ? null : new TextEncoder().encode(text).buffer;
    });
    asked.length = 0;
    alerts.length = 0;
  });
  afterEach(() => vi.restoreAllMocks());

  test.each(Object.entries(texts))('is asked for again when the player wants it (%s)', async (_, text) => {
    firstAnswer = text;
    await new GetConfigCmd(app(LanguageType.en)).send();
    expect(alerts).toEqual([expect.stringContaining('try again')]);
    expect(asked.filter((name, i) => asked.indexOf(name) < i)).toEqual(['ShopConfig']);
  });
});

test('texts follow the language', () => {
  const texts = new LanguageData();
  const heard = vi.fn();
  texts.regist(LanguageData.LANGUAGE_CHANGE, {}, heard);
  const { ID, zh_cn, en } = ConfigData.languageConfigs.get('Quality_1')!;
  expect(texts.GetString(ID)).toBe(zh_cn);
  texts.languageType = LanguageType.en;
  texts.commit();
  texts.languageType = LanguageType.en;
  texts.commit();
  expect(texts.GetString(ID)).toBe(en);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(texts.GetString('no such key')).toBe('');
});

describe('the visuals of a skill', () => {
  const add = <Row extends { ID: string }>(table: Map<string, Row>, ...rows: Row[]) => {
    for (const row of rows) table.set(row.ID, row);
  };

  test('come from its effects and their buffs, and a circle of buffs ends', () => {
    add(
      ConfigData.effectConfigs,
      new EffectConfig({ ID: 'hit', Fx: ['spark'], Buff: ['burn'] }),
      new EffectConfig({ ID: 'flame', Fx: ['flame'], Buff: ['burn', 'smoke'] }),
    );
    add(
      ConfigData.buffConfigs,
      new BuffConfig({ ID: 'burn', Fx: 'fire', Effect: ['flame', 'no such effect'] }),
      new BuffConfig({ ID: 'smoke', Effect: ['flame'] }),
    );
    const skill = new SkillConfig({ Effects: [['hit'], ['hit']], PreCastEffects: ['flame'] });
    const once = ['spark', 'fire', 'flame', 'flame'];
    expect(skill.getFXList()).toEqual([...once, ...once]);
  });
});

test('ranges grow with each level above the first', () => {
  const search = new SearchConfig({ Range: 3, LVRange: 1, Angle: 60, LVAngle: 10 });
  expect([search.GetRange(1), search.GetRange(3), search.GetAngle(2)]).toEqual([3, 5, 70]);
});

describe('the gear of a computer player', () => {
  const { Weapon, Ring, Shoe, Head, Clothe } = EquipType;
  const idOf = (type: EquipType) => 900000 + type;

  test.each([
    ['no gear', 0, [Ring, Shoe], [Weapon]],
    ['one piece of each kind', 3, [Ring, Shoe, Head], [Weapon, Shoe, Ring, Head]],
    ['rings before the others', 5, [Ring, Shoe, Head, Clothe], [Weapon, Shoe, Ring, Ring, Head, Clothe]],
    ['what there is, without a ring', 5, [Shoe], [Weapon, Shoe]],
    ['what there is, of too few kinds', 3, [Shoe, Head], [Weapon, Shoe, Head]],
  ])('%s', (_, GearCount, kinds, worn) => {
    for (const type of [Weapon, ...kinds]) {
      ConfigData.itemConfig.set(idOf(type), new ItemConfig({ ID: idOf(type), EquipType: type }));
    }
    const profile = new AIConfig({ GearCount, WeaponList: [idOf(Weapon)], GearList: kinds.map(idOf) });
    const types = profile.getAIEquips().map((item) => item.EquipType);
    expect(types[0]).toBe(Weapon);
    expect(types.sort()).toEqual(worn);
  });
});
