import { expect, test } from 'vitest';
import { fitScreen } from './screen';

test.each([
  ['a usual phone', [375, 667], { height: 1334, clientWidth: 375 }],
  ['a long phone', [360, 840], { height: 1750, clientWidth: 360 }],
  ['a phone whose browser has bars', [393, 659], { height: 1257, clientWidth: 393 }],
  ['a small one with bars', [375, 553], { height: 1106, clientWidth: 375 }],
  ['a tablet', [768, 1024], { height: 1334, clientHeight: 1024 }],
  ['a desktop', [1920, 1080], { height: 1334, clientHeight: 1080 }],
] as const)('%s shows the whole stage', (_, [width, height], expected) => {
  const screen = fitScreen(width, height);
  expect(screen).toMatchObject({ width: 750, ...expected });
  expect(screen.clientWidth).toBeLessThanOrEqual(width);
  expect(screen.clientHeight).toBeLessThanOrEqual(height + 0.001);
});
