/*
 * Checks the margins that `fit` keeps when the stage changes later: it starts at 1500 and gets the
 * tested height by a resize.
 */
import { afterEach, expect, test } from 'vitest';
import { Box, Stage } from '../engine/ui';
import { GlobalConfig } from './config';
import { ScreenAdapter } from './screen-adapter';

afterEach(() => {
  GlobalConfig.hasBanner = false;
});

// At 1254 the stage lacks 80 of the 160 that both margins take, so half of each stays. At 1060 it
// lacks 274, but the cut stops at 0.65, which leaves 21 and 35.
test.each([
  ['the usual one', 1334, false, [60, 100]],
  ['a long one', 1700, false, [60, 100]],
  ['one that lacks half of their room', 1254, false, [30, 50]],
  ['the lowest, where some of it stays', 1060, false, [21, 35]],
  ['a low one inside the app, where banners come', 1200, true, [60, 100]],
] as const)('room for notch and banner on a stage that becomes %s', (_, height, hasBanner, [top, bottom]) => {
  GlobalConfig.hasBanner = hasBanner;
  const edges = { left: 0, right: 0, top: 0, bottom: 0 };
  const stage = new Stage(1500);
  const screen = stage.addChild(Object.assign(new Box(), edges));
  const adapter = screen.addChild(Object.assign(new Box(), edges));
  ScreenAdapter.fit(adapter);
  stage.resize(750, height);
  expect(adapter.top).toBeCloseTo(top);
  expect(adapter.bottom).toBeCloseTo(bottom);
  expect(adapter.height).toBeCloseTo(height - top - bottom);
});
