import type { Texture } from '../ui/pixi';

/** What a camera sees, as a picture that any number of 2D images can show. It outlives cameras and scenes. */
export class Picture {
  /** For 2D images. There is none where nothing is drawn. */
  texture: Texture | null = null;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}
}
