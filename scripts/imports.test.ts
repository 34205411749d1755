import { expect, test } from 'vitest';
import { findFaults } from './imports.mjs';

test.each([
  ['downwards', 'src/hero/a.ts', 'src/data/records/b.ts', false, 0],
  ['within a floor', 'src/shop/a.ts', 'src/hero/b.ts', false, 0],
  ['upwards', 'src/app/a.ts', 'src/services/b.ts', false, 1],
  ['upwards within the battle', 'src/battle/rules/entity/a.ts', 'src/battle/view/b.ts', false, 1],
  ['a renderer in the rules', 'src/battle/rules/skill/a.ts', 'three', true, 1],
  ['vectors in the rules', 'src/battle/rules/skill/a.ts', 'three/src/math/Vector3.js', true, 0],
  ['a renderer in a view', 'src/battle/view/a.ts', 'three', true, 0],
  ['the start-up sees all', 'src/main.ts', 'src/lobby/b.ts', false, 0],
])('%s', (_, file, path, external, faults) => {
  expect(findFaults({ [file]: { imports: [{ path, external }] } })).toHaveLength(faults);
});
