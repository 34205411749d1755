import { Vector3 } from 'three';
import { expect, test } from 'vitest';
import { animatorOf, colliderOf, findChild } from '../../src/engine/scene';
import { readModel, readMotions } from '../../src/engine/scene/model';
import type { Output } from '../job';
import buildClips from './build-clips';
import buildFigure from './build-figure';
import { motions } from './motion';
import { bosses } from './roster/bosses';
import { type Figure, motionsOf } from './roster/figure';
import { ghosts } from './roster/ghosts';
import { heroes } from './roster/heroes';

const figures = [...heroes, ...bosses, ...ghosts];

/** Builds a figure and reads it as the game does. */
async function load(figure: Figure) {
  const files = new Map<string, Uint8Array>();
  const out = { write: (path: string, data: Uint8Array) => files.set(path, data) } as unknown as Output;
  await buildFigure(figure, out);
  await buildClips({ name: motionsOf(figure) }, out);
  const file = (name: string) => Uint8Array.from(files.get(`3d/Conventional/${name}.glb`)!).buffer;
  return readModel(file(figure.id), figure.id, false, async (clips) => readMotions(file(clips)));
}

test('an archer has the nodes of a role, and draws the string to the right hand', async () => {
  const root = await load(heroes.find((hero) => hero.career === 'Archer')!);
  const role = findChild(findChild(root, 'GameObject')!, 'Role')!;
  expect(findChild(role, 'Weapon')).toBeDefined();
  expect(findChild(root, 'zhizhen')?.parent?.name).toBe('GameObject');
  expect(findChild(root, 'shadow')?.parent).toBe(root);
  expect(colliderOf(root)).toBeDefined();

  const place = (name: string) => findChild(role, name)!.getWorldPosition(new Vector3());
  const animator = animatorOf(role)!;
  animator.play('Archer_Atk_1', 0.45);
  expect(place('Nock').distanceTo(place('HandR'))).toBeLessThan(0.05);
  expect(findChild(role, 'Nock')!.scale.x).toBeCloseTo(1, 2);
  animator.play('Archer_Stand', 0.45);
  expect(findChild(role, 'Nock')!.scale.x).toBeLessThan(0.01);
}, 30_000);

const basic = ['Stand', 'Move', 'Die', 'Hited', 'Atk_1', 'Atk_2', 'Atk_3', 'Atk_4'];
const results = ['Victory', 'Defeated', 'Defeated_Idle'];
test.each([
  ['Warrior', [...basic, ...results, 'Save', 'RunAtk_1', 'RunAtk_2', 'RunAtk_3', 'RunAtk_4']],
  ['Archer', [...basic, ...results, 'Save']],
  ['Wizard', [...basic, ...results, 'Save']],
  ['Boss', basic],
  ['GhostMini', [...basic, ...results]],
  ['GhostKing', [...basic, ...results, 'Trapped', 'Down', 'Gouzi2']],
])('every %s has all motions that battles ask for', (career, needed) => {
  for (const figure of figures.filter((each) => each.career === career)) {
    const names = motions[motionsOf(figure)]!.clips().map((clip) => clip.name);
    expect(names).toEqual(expect.arrayContaining(needed.map((motion) => `${career}_${motion}`)));
  }
});

test('a strike ends in the pose in which it began, or whole turns away', () => {
  for (const [set, { clips }] of Object.entries(motions))
    for (const clip of clips().filter(({ name }) => /_(Atk|Save|Hited|Victory)/.test(name))) {
      const [first, last] = [clip.pose(0), clip.pose(1)];
      for (const [bone, angles] of Object.entries(first))
        for (const [axis, angle] of angles.entries())
          expect(Math.abs((last[bone]![axis]! - angle) % 360), `${set} ${clip.name} ${bone}`).toBeCloseTo(0);
    }
});
