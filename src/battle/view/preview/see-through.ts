import { Color } from 'three';
import type { Picture, SceneCamera } from '../../../engine/scene';

const clear = { colour: new Color(0, 0, 0), alpha: 0 };

/** Lets a camera draw into a picture that shows nothing but the model. */
export function seeThrough(camera: SceneCamera, picture: Picture): void {
  camera.clearColour = clear;
  camera.picture = picture;
}
