import { freeWhenUnused } from '../made-pictures';
import { CanvasSource, Texture, TextureSource } from '../pixi';
import { getSharpness } from '../sharpness';

/** What was drawn once for all who show it. */
export interface Drawing {
  texture: Texture;
}

const byKey = new Map<string, Drawing>();
const maxPixels = 4096;
/** To make a canvas takes longer than to write on it, and a scrolling list writes many texts. */
const spares: HTMLCanvasElement[] = [];
const maxSpares = 40;

export function countDrawings(): number {
  return byKey.size;
}

/** The drawing of this key, made if there is none. It is freed when nobody shows it any more. */
export function shareDrawing<Kind extends Drawing>(name: string, draw: () => Kind): Kind {
  const key = `${getSharpness()} ${name}`;
  const known = byKey.get(key);
  if (known) return known as Kind;
  const drawing = draw();
  byKey.set(key, drawing);
  freeWhenUnused(drawing.texture.source, () => {
    byKey.delete(key);
    free(drawing);
  });
  return drawing;
}

function free({ texture }: Drawing): void {
  const canvas: HTMLCanvasElement | undefined = texture.source.resource;
  texture.destroy(true);
  if (canvas && spares.length < maxSpares) spares.push(canvas);
}

/** A picture of this size in stage pixels; in Node it stays empty. Its real size may be a little larger. */
export function drawTexture(
  width: number,
  height: number,
  draw: (pen: CanvasRenderingContext2D) => void,
): Drawing & { width: number; height: number } {
  const scale = Math.min(getSharpness(), maxPixels / width, maxPixels / height);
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
