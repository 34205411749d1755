import { expect, test } from 'vitest';
import { HtmlLabel } from './html-label';
import { Label } from './label';
import { Stage } from './stage';
import { parseFont, registerFont } from './text/number-font';
import { countDrawings } from './text/shared-drawing';

const labelOf = (settings: Partial<Label>) => Object.assign(new Label(), { size: 20, ...settings });

test('a label without a width is as wide as its text', () => {
  const label = labelOf({ text: '金币12' });
  expect(label.width).toBe(60);
  label.text = '金';
  expect(label.width).toBe(20);
});

test.each([
  ['one line', { width: 50, height: 30, text: 'a long text' }],
  ['wrapped lines', { width: 60, height: 30, wrap: true, text: '一二三四五六七八九十' }],
])('text shrinks to fit its box: %s', (_, settings) => {
  const label = labelOf(settings);
  expect(label.textWidth).toBeLessThanOrEqual(settings.width);
  expect(label.textHeight).toBeLessThanOrEqual(settings.height);
});

test('rich text tells its width', () => {
  const label = Object.assign(new HtmlLabel(), {
    size: 20,
    width: 500,
    text: '击败<span style="font-size:40px">王</span>',
  });
  expect([label.width, label.contentWidth]).toEqual([500, 80]);
});

test('equal texts share a picture, which goes with the last of them', () => {
  const stage = new Stage();
  const before = countDrawings();
  const labels = ['升级', '升级', '战斗'].map((text) => stage.addChild(labelOf({ text })));
  stage.prepare();
  expect(countDrawings() - before).toBe(2);
  labels[0]!.destroy();
  labels[1]!.text = '战斗';
  stage.prepare();
  expect(countDrawings() - before).toBe(1);
  stage.destroyChildren();
  expect(countDrawings()).toBe(before);
});

test('counters of one style share their signs, however often they change', () => {
  const stage = new Stage();
  const before = countDrawings();
  const counters = [1, 2].map((value) => stage.addChild(labelOf({ text: `${value}` })));
  for (let value = 10; value < 20; value++) {
    for (const counter of counters) counter.text = `${value}/s`;
    stage.prepare();
  }
  expect(countDrawings() - before).toBe(1);
  stage.destroyChildren();
  expect(countDrawings()).toBe(before);
});

test('a label writes with a number font of its name', () => {
  const xml = `<font><info face="crit" size="10"/><common lineHeight="12"/>
    <char id="45" x="0" y="0" width="6" height="10" xoffset="0" yoffset="0" xadvance="5"/>
    <char id="55" x="6" y="0" width="8" height="10" xoffset="-1" yoffset="0" xadvance="7"/></font>`;
  registerFont('crit', parseFont(xml));
  const label = labelOf({ font: 'crit', text: '-77' });
  expect([label.width, label.height]).toEqual([38, 24]);
});
