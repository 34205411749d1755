import { CanvasSource, Texture, TextureSource } from '../pixi';
import { redrawTexts } from './measure';

/** What was drawn once for all who show it. It is freed with its last user. */
export interface Drawing {
  texture: Texture;
}

interface Shared {
  drawing: Drawing;
  key: string;
  users: number;
}

const byKey = new Map<string, Shared>();
const byDrawing = new WeakMap<Drawing, Shared>();
const maxPixels = 4096;
let pixelsPerUnit = 1;
/** To make a canvas takes longer than to write on it, and a scrolling list writes many texts. */
const spares: HTMLCanvasElement[] = [];
const maxSpares = 40;

/** How many pixels of the screen a stage pixel takes. */
export function setSharpness(scale: number): void {
  if (scale === pixelsPerUnit) return;
  pixelsPerUnit = scale;
  redrawTexts();
}

export function getSharpness(): number {
  return pixelsPerUnit;
}

export function countDrawings(): number {
  return byKey.size;
}

/** The drawing of this key, made if nobody shows it yet. */
export function shareDrawing<Kind extends Drawing>(name: string, draw: () => Kind): Kind {
  const key = `${pixelsPerUnit} ${name}`;
  let shared = byKey.get(key);
  if (!shared) {
    shared = { drawing: draw(), key, users: 0 };
    byKey.set(key, shared);
    byDrawing.set(shared.drawing, shared);
  }
  shared.users += 1;
  return shared.drawing as Kind;
}

export function releaseDrawing(drawing: Drawing): void {
  const shared = byDrawing.get(drawing);
  if (!shared || --shared.users > 0) return;
  byKey.delete(shared.key);
  const canvas: HTMLCanvasElement | undefined = drawing.texture.source.resource;
  drawing.texture.destroy(true);
  if (canvas && spares.length < maxSpares) spares.push(canvas);
}

/** A picture of this size in stage pixels; in Node it stays empty. Its real size may be a little larger. */
export function drawTexture(
  width: number,
  height: number,
  draw: (pen: CanvasRenderingContext2D) => void,
): Drawing & { width: number; height: number } {
  const scale = Math.min(pixelsPerUnit, maxPixels / width, maxPixels / height);
  const pixels = { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
  const size = { width: pixels.width / scale, height: pixels.height / scale };
  if (typeof document === 'undefined')
    return { ...size, texture: new Texture({ source: new TextureSource(pixels) }) };
  // a new size also wipes a used one
  const canvas = Object.assign(spares.pop() ?? document.createElement('canvas'), pixels);
  const pen = canvas.getContext('2d', { willReadFrequently: true })!; // its only reader is the texture
  pen.scale(scale, scale);
  pen.lineJoin = 'round';
  draw(pen);
  return { ...size, texture: new Texture({ source: new CanvasSource({ resource: canvas }) }) };
}
