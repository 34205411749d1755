import { afterEach, expect, test } from 'vitest';
import { GlobalConfig } from './config';
import { ScreenAdapter } from './screen-adapter';

afterEach(() => {
  GlobalConfig.hasBanner = false;
});

test.each([
  ['the usual one', 1334, false, [60, 100]],
  ['a long one', 1700, false, [60, 100]],
  ['one that lacks half of their room', 1254, false, [30, 50]],
  ['the lowest, where some of it stays', 1060, false, [21, 35]],
  ['a low one inside the app, where banners come', 1200, true, [60, 100]],
] as const)('room for notch and banner on a stage: %s', (_, height, hasBanner, [top, bottom]) => {
  GlobalConfig.hasBanner = hasBanner;
  const adapter = { top: 0, bottom: 0 };
  ScreenAdapter.fit(adapter, height);
  expect(adapter.top).toBeCloseTo(top);
  expect(adapter.bottom).toBeCloseTo(bottom);
});
