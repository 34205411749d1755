import { type Mesh, Vector3 } from 'three';
import { SceneCamera } from './camera';
import { details, showDetail } from './detail';

/** Of the picture's height: a figure that takes less than this is small. A boss is not. */
const smallPart = 0.25;
/** How high a figure is before it is scaled. */
const ownHeight = 2;
const place = new Vector3();
const eye = new Vector3();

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
