/** What all parts of the kit are made of. */
import type { Rig } from '../rig';
import type { Part } from '../skin';
import { hoop, limb, move, type Solid, size } from '../solid';

/** A part that does not know yet where it will sit. */
export type Shape = Omit<Part, 'bones'> & { bones?: readonly string[] };

/** A lock of hair, a horn, a feather: from point to point, each with its radius. */
export const lock = (...points: [number, number, number, number][]): Solid => limb(points, 4);

export const ring = (r: number, y: number, thick: number, high = thick): Solid =>
  size(hoop([r - thick / 2, r + thick / 2], [y - high / 2, y + high / 2], 0.03), [1, 1, 0.96]);

/** Puts shapes drawn for a head of radius 1 onto the rig's head. */
export const onHead = (rig: Rig, shapes: readonly Shape[]): Part[] =>
  shapes.map((shape) => ({
    ...shape,
    bones: shape.bones ?? ['Head'],
    voxel: (shape.voxel ?? 0.05) * rig.headRadius,
    solid: move(size(shape.solid, rig.headRadius), rig.headCentre),
  }));

export const onBody = (shapes: readonly Shape[]): Part[] =>
  shapes.map((shape) => ({ ...shape, bones: shape.bones ?? ['Chest'] }));
