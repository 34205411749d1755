/*
 * Pins the limit of death: below one whole hit point, not at zero.
 */
import { expect, test } from 'vitest';
import { CurrentAttributeComponent } from './current-attributes';

test.each([
  [0.9, true],
  [1, false],
])('with %d hit points somebody is dead: %s', (hp, isDead) => {
  expect(Object.assign(new CurrentAttributeComponent(), { hp }).IsDead).toBe(isDead);
});
