/*
 * Draws ground shadows into a fake `Quads` that keeps only their alpha, to check how a tint
 * reaches them and that a copied mesh keeps its own.
 */
import { CircleGeometry, Mesh, MeshBasicMaterial, type Vector3 } from 'three';
import { expect, test } from 'vitest';
import { copyNode } from './copy';
import { GroundShadow } from './ground-shadow';
import { findParts, partsOf } from './parts';
import type { Quads, Rgba } from './quads';
import { setTint } from './tint';

/** Alpha of all shadows that a node draws. */
function drawnBy(mesh: Mesh): number[] {
  const drawn: number[] = [];
  const quads = {
    // Takes the number at once, since `draw` hands over one array that all shadows reuse.
    add: (_sprite: number, _middle: Vector3, _across: Vector3, _up: Vector3, colour: Rgba) =>
      void drawn.push(colour[3]),
  };
  findParts(mesh)!.shadow!.draw(quads as unknown as Quads);
  return drawn;
}

test("a shadow fades with its owner's tint, and each copy has its own", () => {
  const mesh = new Mesh(new CircleGeometry(1), new MeshBasicMaterial());
  partsOf(mesh).shadow = new GroundShadow(mesh);
  const copy = copyNode(mesh);
  const [full] = drawnBy(mesh);
  setTint(mesh.material, { r: 1, g: 1, b: 1, a: 0.2 });
  expect(drawnBy(mesh)).toEqual([expect.closeTo(full! * 0.2)]);
  setTint(mesh.material, { r: 1, g: 1, b: 1, a: 0 });
  // At alpha 0 nothing may be added at all, which `draw` does only for an invisible material.
  expect(drawnBy(mesh)).toEqual([]);
  expect(drawnBy(copy)).toEqual([full]);
});
