/*
 * Pins what the text helpers return, mostly in one table of result and expected text. The calls in
 * the table run while it is built, before the first test starts, so a helper that throws there
 * stops the whole file. Two smaller tests cover empty texts and the colour of cloaked heroes.
 */
import { expect, test } from 'vitest';
import { Constants } from '../constants';
import { StringUtil } from './string-util';

const { Format, GetChineseNum, numberFormat, suitString, getUrlAttr, formatDate } = StringUtil;
/**
 * Months count from 0, so this is 9 March, in quarter 1. The one-digit parts show the padding:
 * `MM` gives 03 where `M` gives 3.
 */
const evening = new Date(2024, 2, 9, 18, 5, 7, 42);

test.each<[string | undefined, string | undefined]>([
  [Format('{0}/{1}', 35, 120), '35/120'],
  [Format('{0}{0}', 'a'), 'a{0}'],
  [Format('{1}', 'a'), '{1}'],
  [Format('{0}-{1}', '{1}', 'b'), 'b-{1}'],
  [Format('{0}', '$&'), '$&'],
  [Format('x{0}', 99 / 100), 'x0.99'],
  [GetChineseNum('7'), '柒'],
  [GetChineseNum('10'), '拾'],
  [GetChineseNum('11'), '壹拾壹'],
  [GetChineseNum('20'), '贰拾'],
  [GetChineseNum('35'), '叁拾伍'],
  [numberFormat('1234567.1234'), '1,234,567.123,4'],
  [numberFormat('123', '$'), '$123'],
  [StringUtil.coinDisplayFormat(123456), '1,234.56'],
  [suitString('abcdefgh'), 'abcdefgh'],
  [suitString('幽灵幽灵幽'), '幽灵幽灵...'],
  [suitString('ghosts 👻 👻'), 'ghosts 👻...'],
  [getUrlAttr('https://x/?a=1&debug&b=2=3', 'b'), '2'],
  [getUrlAttr('https://x/?debug', 'debug'), undefined],
  [formatDate(evening, 'yyyy-MM-dd hh:mm:ss'), '2024-03-09 18:05:07'],
  [formatDate(evening, 'yy/M/d q S'), '24/3/9 1 42'],
  [StringUtil.numberToIp(0x0100007f), '127.0.0.1'],
  [Constants.SwitchQualityColor(1), '#5b98a9'],
  [Constants.SwitchQualityColor(0), undefined],
  [Constants.SwitchQualityColor(6), undefined],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});

test('a space is a text', () => {
  // Nothing is trimmed: only a text without characters counts as empty.
  expect([undefined, null, '', ' '].map(StringUtil.isNullorEmpty)).toEqual([true, true, true, false]);
});

test('a cloaked hero is only seen by its own camp', () => {
  const { getCloakingColor } = Constants;
  expect([
    getCloakingColor(true, true).a,
    getCloakingColor(true, false).a,
    getCloakingColor(false, false).a,
  ]).toEqual([0.2, 0, 1]);
});
