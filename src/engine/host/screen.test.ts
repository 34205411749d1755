import { expect, test } from 'vitest';
import { fitScreen } from './screen';

test.each([
  ['a usual phone', [375, 667], { height: 1334, clientWidth: 375 }],
  ['a long phone', [360, 840], { height: 1750, clientWidth: 360 }],
  ['a folded one', [344, 882], { height: 1922, clientWidth: 344 }],
  ['a phone whose browser has bars', [393, 659], { height: 1257, clientWidth: 393 }],
  ['a small one with bars', [375, 553], { height: 1106, clientWidth: 375 }],
  ['half of a phone', [360, 380], { height: 1060, clientHeight: 380 }],
  ['a phone on its side', [844, 390], { height: 1060, clientHeight: 390 }],
  ['a tablet', [768, 1024], { height: 1060, clientHeight: 1024 }],
] as const)('%s shows the whole stage', (_, [width, height], expected) => {
  const screen = fitScreen(width, height);
  expect(screen).toMatchObject({ width: 750, ...expected });
  expect(screen.clientWidth).toBeLessThanOrEqual(width);
  expect(screen.clientHeight).toBeLessThanOrEqual(height + 0.001);
});
