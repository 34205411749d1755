import { DirectionalLight, HemisphereLight, type Object3D, Vector2, Vector3 } from 'three';
import type { SceneCamera } from './camera';

/** From behind the left shoulder of a camera that is not turned. */
const overLeftShoulder = new Vector3(-3.2, 7, 8).normalize();
const up = new Vector3(0, 1, 0);
const corner = new Vector3();
const start = new Vector3();
const middle = new Vector3();
const right = new Vector3();
const above = new Vector3();
const size = new Vector2();
/** Room for soft edges. */
const softEdge = 1.5;
const ground: Vector3[] = [0, 1, 2, 3].map(() => new Vector3());

/** The warm key light. Its shadow map covers just the ground that the camera sees. */
export class Sun extends DirectionalLight {
  /** Shadows end this far from the camera. */
  shadowDistance = 40;
  private readonly direction: Vector3;

  /** The light suits cameras that look at the scene with this yaw, in degrees; battles look along +Z. */
  constructor(yaw = 180) {
    super('#fff1dc', 2.9);
    this.name = 'Directional Light';
    this.direction = overLeftShoulder.clone().applyAxisAngle(up, (yaw * Math.PI) / 180);
    this.setShadow(1024, 40);
    this.shadow.radius = 2;
    this.shadow.bias = -0.0004;
    this.shadow.normalBias = 0.03;
  }

  override copy(source: this, recursive?: boolean): this {
    super.copy(source, recursive);
    this.direction.copy(source.direction);
    this.shadowDistance = source.shadowDistance;
    return this;
  }

  setShadow(resolution: number, distance: number): void {
    this.castShadow = true;
    this.shadowDistance = distance;
    if (this.shadow.mapSize.x === resolution) return;
    this.shadow.mapSize.set(resolution, resolution);
    this.shadow.dispose();
    this.shadow.map = null;
  }

  /** Without shadows it needs no other shaders, which a slow machine would have to make in the midst of a fight. */
  showShadows(areShown: boolean): void {
    this.shadow.autoUpdate = areShown;
    this.shadow.intensity = areShown ? 1 : 0;
  }

  follow(camera: SceneCamera): void {
    if (camera.picture) this.position.copy(this.direction);
    else this.coverGround(camera);
  }

  private coverGround(camera: SceneCamera): void {
    // what the light sees to its right and above
    right.crossVectors(up, this.direction).normalize();
    above.crossVectors(this.direction, right);
    this.findGround(camera);
    const { shadow, target } = this;
    this.round(right, size.x);
    this.round(above, size.y);
    const reach = Math.max(size.x, size.y);
    target.position.copy(middle);
    target.updateMatrixWorld();
    this.position.copy(middle).addScaledVector(this.direction, reach + 10);
    const { camera: view } = shadow;
    if (Math.abs(view.right - size.x) + Math.abs(view.top - size.y) < size.x / 100) return;
    Object.assign(view, {
      left: -size.x,
      right: size.x,
      top: size.y,
      bottom: -size.y,
      near: 0.5,
      far: reach * 2 + 20,
    });
    view.updateProjectionMatrix();
  }

  /** Whole steps of the map's pixels, or shadows' edges would shimmer when the camera moves. */
  private round(axis: Vector3, reach: number): void {
    const step = (reach * 2) / this.shadow.mapSize.x;
    const place = middle.dot(axis);
    middle.addScaledVector(axis, Math.round(place / step) * step - place);
  }

  /** Sets `middle` to that of the ground that the camera sees, and `size` to how far it reaches to each side. */
  private findGround(camera: SceneCamera): void {
    middle.set(0, 0, 0);
    start.setFromMatrixPosition(camera.matrixWorld);
    for (let i = 0; i < 4; i++) middle.add(this.groundAt(camera, i % 2 ? 1 : -1, i > 1 ? 1 : -1, ground[i]!));
    middle.multiplyScalar(0.25);
    size.set(0, 0);
    for (const point of ground) {
      point.sub(middle);
      size.x = Math.max(size.x, Math.abs(point.dot(right)) + softEdge);
      size.y = Math.max(size.y, Math.abs(point.dot(above)) + softEdge);
    }
  }

  /** Where the line through a corner of the picture meets the ground, or ends. */
  private groundAt(camera: SceneCamera, x: number, y: number, into: Vector3): Vector3 {
    corner
      .set(x, y, 1)
      .applyMatrix4(camera.projectionMatrixInverse)
      .applyMatrix4(camera.matrixWorld)
      .sub(start);
    const length = corner.length();
    const toGround = corner.y < 0 ? -start.y / corner.y : 1;
    return into.copy(start).addScaledVector(corner, Math.min(toGround, this.shadowDistance / length));
  }
}

/** Colours of the light from above, from the sky and from the ground. */
export interface SceneLight {
  sun?: string;
  sky?: string;
  floor?: string;
}

/** The light of portraits and battles alike: a warm sun, violet sky, rosy floor. */
export function lightScene(scene: Object3D, sun = new Sun(), light: SceneLight = {}): void {
  const sky = new HemisphereLight(light.sky ?? '#dfe2ff', light.floor ?? '#b08cd8', 2);
  sky.name = 'Sky';
  if (light.sun) sun.color.set(light.sun);
  scene.add(sun, sky);
}
