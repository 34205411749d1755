import {
  AddEquation,
  BufferAttribute,
  BufferGeometry,
  CustomBlending,
  DoubleSide,
  DynamicDrawUsage,
  Mesh,
  OneFactor,
  OneMinusSrcAlphaFactor,
  ShaderMaterial,
  type Texture,
} from 'three';
import type { Vector3 } from '../core/maths';

/** The white pictures of the sheet, from left to right and from top to bottom, four in a row. */
export const sprites = [
  'glow',
  'spark',
  'burst',
  'star',
  'ring',
  'puff',
  'slash',
  'flame',
  'leaf',
  'bolt',
  'circle',
  'skull',
  'heart',
  'cross',
  'shard',
  'crack',
  'disc',
] as const;
export type Sprite = (typeof sprites)[number];
const perRow = 4;
const rows = 5;

/** Where a quad's corners lie in the sheet, in 65535ths of its width and height. */
const placeInSheet = (left: number, top: number, right: number, bottom: number) =>
  [left, top, left, bottom, right, bottom, right, top].map((part) => Math.floor(part * 0xffff));

const places = sprites.map((_, i) => {
  const [left, top] = [(i % perRow) / perRow, Math.floor(i / perRow) / rows];
  return placeInSheet(left, top, left + 1 / perRow, top + 1 / rows);
});
/** Across the middle of the glow: soft edges on both sides. */
const band = placeInSheet(0, 0.5 / rows, 1 / perRow, 0.5 / rows);

/** Red, green, blue and alpha from 0 to 1. */
export type Rgba = readonly [number, number, number, number];

interface Strength {
  /** 1 for the full colour, 0 for nothing. */
  strength: number;
}

/** One end of a piece of a ribbon. */
export interface Edge extends Strength {
  left: Vector3;
  right: Vector3;
}

const full: Strength = { strength: 1 };

/** The sheet's picture is set when it has loaded; until then nothing is drawn. */
const material = new ShaderMaterial({
  uniforms: { sheet: { value: null as Texture | null } },
  vertexShader: `
    attribute vec4 tint;
    varying vec4 vTint;
    varying vec2 vUv;
    void main() {
      vTint = tint;
      vUv = uv;
      gl_Position = projectionMatrix * viewMatrix * vec4(position, 1.0);
    }`,
  fragmentShader: `
    uniform sampler2D sheet;
    varying vec4 vTint;
    varying vec2 vUv;
    void main() {
      // the coarsest pictures of the sheet would mix its neighbours
      vec2 pixels = fwidth(vUv) * vec2(textureSize(sheet, 0));
      float detail = clamp(log2(max(pixels.x, pixels.y)), 0.0, 5.0);
      vec4 paint = textureLod(sheet, vUv, detail);
      gl_FragColor = vTint * vec4(paint.rgb * paint.a, paint.a);
    }`,
  blending: CustomBlending,
  blendEquation: AddEquation,
  blendSrc: OneFactor,
  blendDst: OneMinusSrcAlphaFactor,
  depthWrite: false,
  transparent: true,
  side: DoubleSide,
});

export function setSheet(sheet: Texture | null): void {
  material.uniforms.sheet!.value = sheet;
}

export const hasSheet = (): boolean => material.uniforms.sheet!.value !== null;

/** All soft shadows, particles and trails of a scene in one draw call. Filled anew for each picture. */
export class Quads {
  readonly mesh = new Mesh(new BufferGeometry(), material);
  private count = 0;
  private capacity = 0;
  private positions = new Float32Array(0);
  private places = new Uint16Array(0);
  private tints = new Uint8Array(0);

  constructor() {
    this.mesh.name = 'particles';
    this.mesh.frustumCulled = false;
    this.mesh.renderOrder = 10;
    this.grow(256);
  }

  begin(): void {
    this.count = 0;
  }

  /** A picture around its middle, held by its half axes. Shine 1 only adds light, 0 covers what lies behind. */
  add(sprite: number, middle: Vector3, across: Vector3, up: Vector3, colour: Rgba, shine: number): void {
    const at = this.next();
    this.corner(at, middle, across, up, -1, 1);
    this.corner(at + 1, middle, across, up, -1, -1);
    this.corner(at + 2, middle, across, up, 1, -1);
    this.corner(at + 3, middle, across, up, 1, 1);
    this.places.set(places[sprite]!, at * 2);
    for (let i = 0; i < 4; i++) this.tint(at + i, colour, full, shine);
  }

  /** A piece of a ribbon between two edges. */
  addPiece(from: Edge, to: Edge, colour: Rgba, shine: number): void {
    const at = this.next();
    this.put(at, from.left);
    this.put(at + 1, to.left);
    this.put(at + 2, to.right);
    this.put(at + 3, from.right);
    this.places.set(band, at * 2);
    this.tint(at, colour, from, shine);
    this.tint(at + 1, colour, to, shine);
    this.tint(at + 2, colour, to, shine);
    this.tint(at + 3, colour, from, shine);
  }

  end(): void {
    this.mesh.visible = this.count > 0 && hasSheet();
    this.mesh.geometry.setDrawRange(0, this.count * 6);
    for (const attribute of Object.values(this.mesh.geometry.attributes) as BufferAttribute[]) {
      attribute.clearUpdateRanges();
      attribute.addUpdateRange(0, this.count * 4 * attribute.itemSize);
      attribute.needsUpdate = true;
    }
  }

  dispose(): void {
    this.mesh.removeFromParent();
    this.mesh.geometry.dispose();
  }

  private next(): number {
    if (this.count === this.capacity) this.grow(this.capacity * 2);
    return this.count++ * 4;
  }

  /** The vector's own way into a list, which serves lists of all kinds, leaves an object behind for each number. */
  private put(at: number, { x, y, z }: Vector3): void {
    this.positions[at * 3] = x;
    this.positions[at * 3 + 1] = y;
    this.positions[at * 3 + 2] = z;
  }

  /** Places a corner: so many half widths to the right of the middle, and half heights above it. */
  private corner(
    at: number,
    middle: Vector3,
    across: Vector3,
    up: Vector3,
    right: number,
    above: number,
  ): void {
    this.positions[at * 3] = middle.x + across.x * right + up.x * above;
    this.positions[at * 3 + 1] = middle.y + across.y * right + up.y * above;
    this.positions[at * 3 + 2] = middle.z + across.z * right + up.z * above;
  }

  private tint(at: number, colour: Rgba, part: Strength, shine: number): void {
    const strength = colour[3] * part.strength * 255;
    this.tints[at * 4] = colour[0] * strength;
    this.tints[at * 4 + 1] = colour[1] * strength;
    this.tints[at * 4 + 2] = colour[2] * strength;
    this.tints[at * 4 + 3] = strength * (1 - shine);
  }

  private grow(capacity: number): void {
    const { positions, places, tints } = this;
    this.capacity = capacity;
    this.positions = new Float32Array(capacity * 12);
    this.places = new Uint16Array(capacity * 8);
    this.tints = new Uint8Array(capacity * 16);
    this.positions.set(positions);
    this.places.set(places);
    this.tints.set(tints);
    const indices = new Uint32Array(capacity * 6);
    for (let i = 0; i < capacity; i++)
      indices.set(
        [0, 1, 2, 0, 2, 3].map((corner) => corner + i * 4),
        i * 6,
      );
    this.mesh.geometry.dispose();
    this.mesh.geometry = new BufferGeometry()
      .setIndex(new BufferAttribute(indices, 1))
      .setAttribute('position', dynamic(this.positions, 3))
      .setAttribute('uv', dynamic(this.places, 2, true))
      .setAttribute('tint', dynamic(this.tints, 4, true));
  }
}

function dynamic(
  array: Float32Array | Uint16Array | Uint8Array,
  size: number,
  normalized = false,
): BufferAttribute {
  return new BufferAttribute(array, size, normalized).setUsage(DynamicDrawUsage);
}
