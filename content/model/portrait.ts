/** Draws a built mesh as an icon without a graphics card: one light, the game's steps of shade, a thick outline. */
import sharp from 'sharp';
import { MathUtils } from '../../src/engine/core/maths';
import { type Pixels, toImage } from '../pixels';
import type { Overlay } from './glb';
import { channels } from './paint';
import type { Mesh } from './skin';
import type { V3 } from './solid';

const { smoothstep } = MathUtils;

export interface View {
  /** Degrees. */
  turn?: number;
  tilt?: number;
  roll?: number;
  /** Leaves out what lies below this height when the picture is framed. */
  from?: number;
  /** Part of the picture that the model fills. */
  fill?: number;
}

type Shape = Pick<Mesh, 'position' | 'normal' | 'index'>;
/** Amounts of light, how much it covers, and how much it shines by itself. */
type Paint = readonly [red: number, green: number, blue: number, alpha: number, shine: number];
/** What a mesh looks like between three corners, from their numbers and the share that each has in the point. */
type Painter = (a: number, b: number, c: number, u: number, v: number, w: number) => Paint;

/** Drawn so many times larger, for smooth edges; those of a large picture look the same with less. */
const oversampling = (size: number) => (size > 300 ? 2 : 3);

export async function portrait(mesh: Mesh, size: number, view: View = {}, face?: Overlay): Promise<Pixels> {
  const turned = turner(view);
  const canvas = new Canvas(size * oversampling(size), turned, frame(mesh, turned, view));
  canvas.draw(mesh, painted(mesh));
  if (face) canvas.draw(face, await pictured(face));
  const large = { data: Buffer.from(canvas.pixels.buffer), width: canvas.size, height: canvas.size };
  const data = await toImage(large).resize(size, size, { kernel: 'lanczos3' }).raw().toBuffer();
  return { data, width: size, height: size };
}

type Turner = (x: number, y: number, z: number) => V3;

function turner({ turn = 0, tilt = 8, roll = 0 }: View): Turner {
  const [[ct, st], [cl, sl], [cr, sr]] = [turn, tilt, roll].map((degrees) => {
    const angle = (degrees * Math.PI) / 180;
    return [Math.cos(angle), Math.sin(angle)] as const;
  }) as [readonly [number, number], readonly [number, number], readonly [number, number]];
  return (x, y, z) => {
    const across = x * ct + z * st;
    const deep = z * ct - x * st;
    const up = y * cl - deep * sl;
    return [across * cr - up * sr, across * sr + up * cr, y * sl + deep * cl];
  };
}

const corners = (values: Float32Array, turned: Turner): V3[] =>
  Array.from({ length: values.length / 3 }, (_, i) =>
    turned(values[i * 3]!, values[i * 3 + 1]!, values[i * 3 + 2]!),
  );

interface Frame {
  scale: number;
  middle: readonly [number, number];
}

/** Puts what is to be seen into the middle of a picture of size 1. */
function frame({ position, index }: Mesh, turned: Turner, { from = -9, fill = 0.86 }: View): Frame {
  const drawn = new Set(index);
  const seen = corners(position, turned).filter((_, i) => drawn.has(i) && position[i * 3 + 1]! >= from);
  const range = (k: 0 | 1) => {
    let [low, high] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
    for (const point of seen) [low, high] = [Math.min(low, point[k]), Math.max(high, point[k])];
    return { middle: (low + high) / 2, length: high - low };
  };
  const [wide, high] = [range(0), range(1)];
  return { scale: fill / Math.max(wide.length, high.length), middle: [wide.middle, high.middle] };
}

const painted =
  ({ colour }: Mesh): Painter =>
  (a, b, c, u, v, w) => [
    u * colour[a * 4]! + v * colour[b * 4]! + w * colour[c * 4]!,
    u * colour[a * 4 + 1]! + v * colour[b * 4 + 1]! + w * colour[c * 4 + 1]!,
    u * colour[a * 4 + 2]! + v * colour[b * 4 + 2]! + w * colour[c * 4 + 2]!,
    1,
    1 - (u * colour[a * 4 + 3]! + v * colour[b * 4 + 3]! + w * colour[c * 4 + 3]!),
  ];

async function pictured({ picture, uv }: Overlay): Promise<Painter> {
  const { data, info } = await sharp(picture).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const light = (value: number) => (value / 255) ** 2.2;
  return (a, b, c, u, v, w) => {
    const across = u * uv[a * 2]! + v * uv[b * 2]! + w * uv[c * 2]!;
    const down = u * uv[a * 2 + 1]! + v * uv[b * 2 + 1]! + w * uv[c * 2 + 1]!;
    const x = Math.min(info.width - 1, Math.floor(across * info.width));
    const y = Math.min(info.height - 1, Math.floor(down * info.height));
    const i = (y * info.width + x) * 4;
    return [light(data[i]!), light(data[i + 1]!), light(data[i + 2]!), data[i + 3]! / 255, 1];
  };
}

const areaOf = (a: V3, b: V3, c: V3) => (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);

class Canvas {
  readonly pixels: Uint8ClampedArray<ArrayBuffer>;
  private readonly depth: Float32Array;

  constructor(
    readonly size: number,
    private readonly turned: Turner,
    private readonly frame: Frame,
  ) {
    this.pixels = new Uint8ClampedArray(size * size * 4);
    this.depth = new Float32Array(size * size).fill(Number.NEGATIVE_INFINITY);
  }

  draw(shape: Shape, painter: Painter) {
    const { size, frame } = this;
    const { index } = shape;
    const scale = frame.scale * size;
    const points = corners(shape.position, this.turned).map(
      ([x, y, z]): V3 => [
        size / 2 + (x - frame.middle[0]) * scale,
        size / 2 - (y - frame.middle[1]) * scale,
        z * scale,
      ],
    );
    const normals = corners(shape.normal, this.turned);
    /** Light is reckoned only for what is seen at last: for each pixel the end of its triangle in the index. */
    const seen = new Uint32Array(size * size);
    for (let i = 0; i < index.length; i += 3)
      this.fill(points[index[i]!]!, points[index[i + 1]!]!, points[index[i + 2]!]!, seen, i + 3);
    for (let pixel = 0; pixel < seen.length; pixel++) {
      const end = seen[pixel]!;
      if (end === 0) continue;
      const [i, j, k] = [index[end - 3]!, index[end - 2]!, index[end - 1]!];
      const [a, b, c] = [points[i]!, points[j]!, points[k]!];
      const [left, top] = [pixel % size, Math.floor(pixel / size)];
      const area = areaOf(a, b, c);
      const u = ((b[0] - left) * (c[1] - top) - (b[1] - top) * (c[0] - left)) / area;
      const v = ((c[0] - left) * (a[1] - top) - (c[1] - top) * (a[0] - left)) / area;
      const w = 1 - u - v;
      const paint = painter(i, j, k, u, v, w);
      if (paint[3] < 0.02) continue;
      const [p, q, r] = [normals[i]!, normals[j]!, normals[k]!];
      const x = u * p[0] + v * q[0] + w * r[0];
      const y = u * p[1] + v * q[1] + w * r[1];
      const z = u * p[2] + v * q[2] + w * r[2];
      light(this.pixels, pixel * 4, paint, x, y, z);
    }
  }

  /** Marks each pixel of a triangle that faces the viewer and is not hidden. */
  private fill(a: V3, b: V3, c: V3, seen: Uint32Array, mark: number) {
    const area = areaOf(a, b, c);
    if (area >= 0) return;
    const last = this.size - 1;
    const top = Math.max(0, Math.ceil(Math.min(a[1], b[1], c[1])));
    const bottom = Math.min(last, Math.max(a[1], b[1], c[1]));
    const left = Math.max(0, Math.ceil(Math.min(a[0], b[0], c[0])));
    const right = Math.min(last, Math.max(a[0], b[0], c[0]));
    for (let y = top; y <= bottom; y++) {
      let isInside = false;
      for (let x = left; x <= right; x++) {
        const u = ((b[0] - x) * (c[1] - y) - (b[1] - y) * (c[0] - x)) / area;
        const v = ((c[0] - x) * (a[1] - y) - (c[1] - y) * (a[0] - x)) / area;
        const w = 1 - u - v;
        if (u < 0 || v < 0 || w < 0) {
          if (isInside) break;
          continue;
        }
        isInside = true;
        const pixel = y * this.size + x;
        const z = u * a[2] + v * b[2] + w * c[2];
        if (z <= this.depth[pixel]!) continue;
        this.depth[pixel] = z;
        seen[pixel] = mark;
      }
    }
  }
}

const RIM: V3 = [0.5, 0.6, 1];

const toByte = (light: number) =>
  (light <= 0.0031308 ? light * 12.92 : 1.055 * light ** (1 / 2.4) - 0.055) * 255;
/** What a screen makes of light, in steps too small to see. To reckon each pixel anew takes a third of the time. */
const fineness = 2 ** 15;
const screen = Float32Array.from({ length: fineness + 1 }, (_, i) => toByte(i / fineness));
const toScreen = (light: number) => screen[Math.round(Math.min(1, light) * fineness)]!;

/** Three steps of light from the upper left, a small highlight, and a cool rim from above. */
function light(pixels: Uint8ClampedArray, i: number, paint: Paint, nx: number, ny: number, nz: number): void {
  const length = Math.sqrt(nx * nx + ny * ny + nz * nz) || 1;
  const x = nx / length;
  const y = ny / length;
  const z = nz / length;
  const facing = (x * -0.38 + y * 0.6 + z * 0.7) * 0.5 + 0.5;
  const light = 0.62 + 0.42 * smoothstep(facing, 0.4, 0.54) + 0.14 * smoothstep(facing, 0.76, 0.88);
  const spark = 0.35 * smoothstep(x * -0.22 + y * 0.35 + z * 0.91, 0.965, 0.985);
  const rim = 0.35 * smoothstep(1 - z, 0.6, 0.85) * Math.max(0, y + 0.3);
  const alpha = paint[3];
  const shine = paint[4];
  pixels[i] = mix(pixels[i]!, shade(paint[0], shine, light, spark + rim * RIM[0]), alpha);
  pixels[i + 1] = mix(pixels[i + 1]!, shade(paint[1], shine, light, spark + rim * RIM[1]), alpha);
  pixels[i + 2] = mix(pixels[i + 2]!, shade(paint[2], shine, light + 0.08, spark + rim * RIM[2]), alpha);
  pixels[i + 3] = 255;
}

const mix = (under: number, over: number, alpha: number) => under * (1 - alpha) + over * alpha;

const shade = (value: number, shine: number, light: number, glow: number) =>
  toScreen(value * shine * 1.1 + (1 - shine) * (value * light + glow * (0.25 + value)));

/** Puts a line of one colour around whatever a picture shows. */
export function outlined(picture: Pixels, width: number, colour = '#2b1a4a'): Pixels {
  const wider = withMargin(picture, Math.ceil(width) + 1);
  const { data } = wider;
  const near = reachOf(wider, width);
  const line = channels(colour);
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]! / 255;
    for (let k = 0; k < 3; k++) data[i + k] = line[k]! * (1 - alpha) + data[i + k]! * alpha;
    data[i + 3] = Math.max(near[i / 4]!, data[i + 3]!);
  }
  return wider;
}

function withMargin({ data, width, height }: Pixels, margin: number): Pixels {
  const wider = { width: width + margin * 2, height: height + margin * 2 };
  const all = Buffer.alloc(wider.width * wider.height * 4);
  for (let y = 0; y < height; y++)
    data.copy(all, ((y + margin) * wider.width + margin) * 4, y * width * 4, (y + 1) * width * 4);
  return { data: all, ...wider };
}

/** How strongly a round brush covers each pixel when it follows the rim of a shape. */
function reachOf({ data, width }: Pixels, radius: number): Float64Array {
  const near = new Float64Array(data.length / 4);
  const brush = brushOf(radius).map(({ dx, dy, strength }) => ({ way: dy * width + dx, strength }));
  const around = [-1, 1, -width, width];
  for (let i = 0; i < near.length; i++) {
    const alpha = data[i * 4 + 3]!;
    if (alpha === 0 || around.every((way) => data[(i + way) * 4 + 3]! >= alpha)) continue;
    for (const { way, strength } of brush) near[i + way] = Math.max(near[i + way]!, alpha * strength);
  }
  return near;
}

/** The pixels around one that a round brush reaches. */
function brushOf(width: number) {
  const reach = Math.ceil(width);
  const steps = Array.from({ length: reach * 2 + 1 }, (_, i) => i - reach);
  return steps
    .flatMap((dy) => steps.map((dx) => ({ dx, dy, strength: Math.min(1, width + 0.5 - Math.hypot(dx, dy)) })))
    .filter(({ strength }) => strength > 0);
}
