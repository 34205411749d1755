import { type Mesh, Vector3 } from 'three';
import { SceneCamera } from './camera';
import { details, showDetail } from './detail';
import type { ToonMaterial } from './look';

/** Of the picture's height: a figure that takes less than this is small. A boss is not. */
const smallPart = 0.25;
/** How high a figure is before it is scaled. */
const ownHeight = 2;
const place = new Vector3();
const eye = new Vector3();

/** Metres that fit into the picture's height at a distance from which nobody misses the lines around a map's things. */
const thinLines = 28;

/** Leaves out the lines around squares of the map that are far away: they are a third of what is drawn there. */
export function outlineNearSquares(squares: readonly Mesh[], camera: SceneCamera): void {
  eye.setFromMatrixPosition(camera.matrixWorld);
  for (const { geometry, material } of squares) {
    if (!geometry.boundingBox) geometry.computeBoundingBox();
    const distance = geometry.boundingBox!.distanceToPoint(eye);
    (material as ToonMaterial).hull!.visible = camera.heightAt(distance) < thinLines;
  }
}

/** Draws a figure with fewer triangles wherever it is small. Portraits are always drawn closely. */
export function simplifyFromAfar(figure: Mesh): void {
  figure.onBeforeRender = (_renderer, _scene, camera, shape) => {
    if (!(camera instanceof SceneCamera) || camera.picture) return;
    place.setFromMatrixPosition(figure.matrixWorld);
    const distance = place.distanceTo(eye.setFromMatrixPosition(camera.matrixWorld));
    const height = ownHeight * figure.matrixWorld.getMaxScaleOnAxis();
    if (height < camera.heightAt(distance) * smallPart) showDetail(shape, details.far);
  };
  figure.onAfterRender = (_renderer, _scene, _camera, shape) => showDetail(shape, details.near);
}
