import { expect, test } from 'vitest';
import { findFaults } from './import-rules.mjs';

test.each([
  ['downwards', 'src/hero/a.ts', 'src/data/records/b.ts', false, 0],
  ['within a floor', 'src/shop/a.ts', 'src/hero/b.ts', false, 0],
  ['upwards', 'src/app/a.ts', 'src/services/b.ts', false, 1],
  ['upwards within the battle', 'src/battle/rules/entity/a.ts', 'src/battle/view/b.ts', false, 1],
  ['upwards within the rules', 'src/battle/rules/skill/a.ts', 'src/battle/rules/ai/b.ts', false, 1],
  ['a renderer in the rules', 'src/battle/rules/skill/a.ts', 'three', true, 1],
  ['vectors in the rules', 'src/battle/rules/skill/a.ts', 'three/src/math/Vector3.js', true, 0],
  ['a renderer in a view', 'src/battle/view/a.ts', 'three', true, 0],
  ['the start-up sees all', 'src/main.ts', 'src/lobby/b.ts', false, 0],
])('%s', (_, file, path, external, faults) => {
  expect(findFaults({ [file]: { imports: [{ path, external }] } })).toHaveLength(faults);
});

test('a renderer that the rules meet through a helper is found, with the way to it', () => {
  const imports = (path: string, kind = 'import-statement', external = false) => ({ path, kind, external });
  const rule = 'src/battle/rules/skill/a.ts';
  const files = {
    [rule]: { imports: [imports('src/app/b.ts')] },
    'src/app/b.ts': {
      imports: [imports('src/app/c.ts'), imports('src/engine/scene.ts', 'dynamic-import')],
    },
    'src/app/c.ts': { imports: [imports('src/app/b.ts'), imports('pixi.js', 'import-statement', true)] },
    'src/engine/scene.ts': { imports: [imports('three', 'import-statement', true)] },
  };
  expect(findFaults(files)).toEqual([
    `${rule} → src/app/b.ts → src/app/c.ts → pixi.js, which draws`,
    expect.stringContaining('src/app/b.ts → src/app/c.ts → src/app/b.ts is a circle'),
  ]);
});

test('a circle is found, whoever leads into it; one that closes later is none', () => {
  const files = {
    'src/main.ts': { imports: [{ path: 'src/app/a.ts' }] },
    'src/app/a.ts': { imports: [{ path: 'src/app/b.ts' }, { path: 'src/app/d.ts' }] },
    'src/app/b.ts': { imports: [{ path: 'src/app/c.ts' }, { path: 'src/app/d.ts' }] },
    'src/app/c.ts': { imports: [{ path: 'src/app/b.ts' }] },
    'src/app/d.ts': { imports: [{ path: 'src/app/a.ts', kind: 'dynamic-import' }] },
  };
  expect(findFaults(files)).toEqual([
    expect.stringMatching(/^src\/app\/b\.ts → src\/app\/c\.ts → src\/app\/b\.ts is a circle/),
  ]);
});
