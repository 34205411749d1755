/*
 * Builds figures, weapons and motions in memory and checks that battles can use them. One test
 * sends an archer and a bow through the game's own reader and measures the scene while animations
 * play. The others skip the files and ask the motion sets directly: whether each career has the
 * clips it needs, and whether strikes end in the pose in which they began.
 */
import { Vector3 } from 'three';
import { expect, test } from 'vitest';
import { animatorOf, colliderOf, copyNode, findChild } from '../../src/engine/scene';
import { readModel, readMotions } from '../../src/engine/scene/model';
import type { Output } from '../job';
import buildClips from './build-clips';
import buildFigure from './build-figure';
import buildWeapon from './build-weapon';
import { motions } from './motion';
import { figures } from './roster';
import { type Figure, motionsOf } from './roster/figure';
import { type WeaponRow, weaponRows } from './weapons';

/** Builds a figure and a weapon, and reads them as the game does. */
async function load(figure: Figure, weapon: WeaponRow) {
  const files = new Map<string, Uint8Array>();
  // Only `write` is provided, so the cast holds as long as the builders call nothing else on their
  // output.
  const out = { write: (path: string, data: Uint8Array) => files.set(path, data) } as unknown as Output;
  await buildFigure(figure, out);
  await buildWeapon(weapon, out);
  await buildClips({ name: motionsOf(figure) }, out);
  // The copy matters: `buffer` of a view may be larger than the view, while that of a fresh array
  // holds exactly these bytes. A file that was not built makes this throw.
  const file = (name: string) => Uint8Array.from(files.get(`3d/Conventional/${name}.glb`)!).buffer;
  // The reader asks for clips by name, and the callback answers from the same map, so all three
  // builds must finish before the first read.
  const read = (name: string) =>
    readModel(file(name), name, false, async (clips) => readMotions(file(clips)));
  return [copyNode(await read(figure.id)), copyNode(await read(weapon.name))] as const;
}

test('an archer has the nodes of a role, draws the string to the right hand and bends the bow', async () => {
  const [root, bow] = await load(
    figures.find((figure) => figure.career === 'Archer')!,
    weaponRows.find((row) => row.holder === 'Archer')!,
  );
  const role = findChild(findChild(root, 'GameObject')!, 'Role')!;
  expect(findChild(root, 'zhizhen')?.parent?.name).toBe('GameObject');
  expect(findChild(root, 'shadow')?.parent).toBe(root);
  expect(colliderOf(root)).toBeDefined();

  // The bow must hang in the hand before anything is measured, since `place` compares positions in
  // the world.
  findChild(role, 'Weapon')!.add(bow);
  // `getWorldPosition` brings the matrices up to date first, so each call sees the pose set by the
  // latest `play`.
  const place = (name: string) => findChild(role, name)!.getWorldPosition(new Vector3());
  const bend = () => findChild(bow, 'LimbTop')!.quaternion.angleTo(findChild(bow, 'LimbLow')!.quaternion);
  const animator = animatorOf(role)!;
  animator.play('Archer_Atk_1', 0.3);
  expect(place('Nock').distanceTo(place('HandR'))).toBeLessThan(0.05);
  expect(findChild(bow, 'Arrow')!.scale.x).toBeGreaterThan(0.5);
  expect(bend()).toBeGreaterThan(0.5);
  animator.play('Archer_Stand', 0.45);
  // The arrow is hidden by shrinking it, not by removing it, so the node can still be found here.
  expect(findChild(bow, 'Arrow')!.scale.x).toBeLessThan(0.01);
  expect(bend()).toBeCloseTo(0);
});

const alive = ['Stand', 'Move', 'Die', 'Hited'];
const basic = [...alive, 'Atk_1', 'Atk_2', 'Atk_3', 'Atk_4'];
const results = ['Victory', 'Defeated', 'Defeated_Idle'];
test.each([
  ['Warrior', [...basic, ...results, 'Save', 'RunAtk_1', 'RunAtk_2', 'RunAtk_3', 'RunAtk_4']],
  ['Archer', [...basic, ...results, 'Save']],
  ['Wizard', [...basic, ...results, 'Save']],
  [
    'Boss',
    [...alive, 'Enter', 'SlamReady', 'SlamAtk', 'BreathAtk', 'ChargeAtk', 'RainAtk', 'FlamesAtk', 'SwampAtk'],
  ],
  ['GhostMini', [...basic, ...results]],
  ['GhostKing', [...basic, ...results, 'Trapped', 'Down', 'Gouzi2']],
])('every %s has all motions that battles ask for', (career, needed) => {
  for (const figure of figures.filter((each) => each.career === career)) {
    const names = motions[motionsOf(figure)]!.clips().map((clip) => clip.name);
    // Names are put together from career and motion, such as Warrior_RunAtk_2. Further clips in a
    // set do no harm.
    expect(names).toEqual(expect.arrayContaining(needed.map((motion) => `${career}_${motion}`)));
  }
});

test('a strike ends in the pose in which it began, or whole turns away', () => {
  // The pattern wants the word right after an underscore, so Archer_Atk_1 is tested while
  // Warrior_RunAtk_1 and Boss_SlamAtk are not.
  for (const [set, { clips }] of Object.entries(motions))
    for (const clip of clips().filter(({ name }) => /_(Atk|Save|Hited|Victory)/.test(name))) {
      // Angles are in degrees and compared by remainder: a spin from 10 to 370 passes, one from 10
      // to 190 fails.
      const [first, last] = [clip.pose(0), clip.pose(1)];
      for (const [bone, angles] of Object.entries(first))
        for (const [axis, angle] of angles.entries())
          expect(Math.abs((last[bone]![axis]! - angle) % 360), `${set} ${clip.name} ${bone}`).toBeCloseTo(0);
    }
});
