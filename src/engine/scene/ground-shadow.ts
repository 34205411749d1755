import { type Color, type Material, type Mesh, Vector3 } from 'three';
import { type Quads, sprites } from './quads';

const glow = sprites.indexOf('glow');
/** The picture fades out long before its edge. */
const reach = 1.5;
const strength = 0.9;
const violet = [0x2a / 255, 0x16 / 255, 0x50 / 255] as const;

const middle = new Vector3();
const across = new Vector3();
const along = new Vector3();
const colour: [number, number, number, number] = [0, 0, 0, 0];

/**
 * The soft round shadow below somebody. It is drawn together with the scene's particles, in one go for all; its mesh only
 * says where, how large and in which tint.
 */
export class GroundShadow {
  private readonly radius: number;

  constructor(private readonly mesh: Mesh) {
    mesh.layers.disableAll();
    mesh.geometry.computeBoundingSphere();
    this.radius = mesh.geometry.boundingSphere!.radius * reach;
  }

  draw(quads: Quads): void {
    const { matrixWorld, material } = this.mesh;
    const { color, opacity, visible } = material as Material & { color: Color };
    if (!visible) return;
    matrixWorld.extractBasis(across, middle, along);
    across.multiplyScalar(this.radius);
    along.multiplyScalar(-this.radius);
    middle.setFromMatrixPosition(matrixWorld).y += 0.02;
    color.toArray(colour);
    for (let i = 0; i < 3; i++) colour[i]! *= violet[i]!;
    colour[3] = strength * opacity;
    quads.add(glow, middle, across, along, colour, 0);
  }
}
