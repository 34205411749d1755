import { Camera, type Color, MathUtils, Vector3, Vector4 } from 'three';
import type { Point } from '../core/maths';
import { stageWidth, usualHeight } from '../ui/stage-size';
import type { Picture } from './picture';

/** A part of the screen or picture, each number from 0 to 1: left, top, width, height. */
export type Area = readonly [left: number, top: number, width: number, height: number];

const clip = new Vector4();
/** Screens are composed for this shape. A longer one sees more above and below, not less at the sides. */
const usualAspect = stageWidth / usualHeight;

/** Looks along its own -Z. It draws while it is visible in the world, on the screen or into a picture. */
export class SceneCamera extends Camera {
  /** Degrees from the lower to the upper edge, on a screen of the usual shape. */
  fieldOfView = 60;
  /** Height of what it sees, when it sees without perspective. */
  orthographicSize: number | null = null;
  near = 0.1;
  far = 100;
  /** Width by height; 0 takes it from the area that it draws in. */
  aspect = 0;
  area: Area = [0, 0, 1, 1];
  /** What the picture is cleared with; the scene's own background when there is none. */
  clearColour: { colour: Color; alpha: number } | null = null;
  /** Up to two middles of what the scenery must not hide; `w` is how far each reaches. */
  subjects: readonly Vector4[] = [];
  /** The same for the one whom no other figure may hide. */
  hero: Vector4 | undefined;
  /** Draws in here instead of on the screen. */
  picture: Picture | null = null;
  /** What the projection was made for. */
  private readonly made = { aspect: 0, top: 0, near: 0, far: 0, isFlat: false };

  override copy(source: SceneCamera, recursive?: boolean): this {
    super.copy(source, recursive);
    Object.assign(this.made, source.made);
    const { fieldOfView, orthographicSize, near, far, aspect, area, clearColour } = source;
    return Object.assign(this, { fieldOfView, orthographicSize, near, far, aspect, area, clearColour });
  }

  /** Brings the camera's matrices up to date for a picture of this size. */
  prepare(width: number, height: number): void {
    const [, , partWidth, partHeight] = this.area;
    const aspect = this.aspect || (width * partWidth) / (height * partHeight);
    const { near, far, made } = this;
    const isFlat = this.orthographicSize !== null;
    const top = isFlat ? this.orthographicSize! / 2 : near * this.slopeFor(aspect);
    const isSame = made.aspect === aspect && made.top === top && made.near === near && made.far === far;
    if (!isSame || made.isFlat !== isFlat) {
      const project = isFlat ? 'makeOrthographic' : 'makePerspective';
      this.projectionMatrix[project](-top * aspect, top * aspect, top, -top, near, far);
      this.projectionMatrixInverse.copy(this.projectionMatrix).invert();
      Object.assign(made, { aspect, top, near, far, isFlat });
    }
    this.updateWorldMatrix(true, false);
  }

  /** How far it sees upwards at a distance of 1. */
  private slopeFor(aspect: number): number {
    return Math.tan((this.fieldOfView * MathUtils.DEG2RAD) / 2) * Math.max(1, usualAspect / aspect);
  }

  /** Height of what it sees at a distance. */
  heightAt(distance: number): number {
    return this.orthographicSize ?? 2 * distance * Math.tan((this.fieldOfView * MathUtils.DEG2RAD) / 2);
  }

  /**
   * Where a point of the world lies in a picture of this size, y downwards. A point behind the camera lies far outside,
   * on the side where one would have to turn to see it.
   */
  project(point: Point, width: number, height: number): Vector3 {
    this.prepare(width, height);
    return this.projectNow(point, width, height, new Vector3());
  }

  /** The same for many points in a row: the camera must have been prepared for this picture. */
  projectNow(point: Point, width: number, height: number, into: Vector3): Vector3 {
    into.copy(point).applyMatrix4(this.matrixWorldInverse);
    if (this.orthographicSize === null) into.z = Math.min(into.z, -this.near);
    into.applyMatrix4(this.projectionMatrix);
    const [left, top, partWidth, partHeight] = this.area;
    into.x = (left + ((into.x + 1) / 2) * partWidth) * width;
    into.y = (top + ((1 - into.y) / 2) * partHeight) * height;
    return into;
  }

  /** Is a point inside what the camera sees, or a ball around it in part? The edge counts as outside. */
  sees(point: Point, width: number, height: number, radius = 0): boolean {
    this.prepare(width, height);
    clip
      .set(point.x, point.y, point.z, 1)
      .applyMatrix4(this.matrixWorldInverse)
      .applyMatrix4(this.projectionMatrix);
    const { x, y, z, w } = clip;
    const { elements } = this.projectionMatrix;
    const isInWidth = Math.abs(x) < w + radius * (elements[0]! + 1);
    const isInHeight = Math.abs(y) < w + radius * (elements[5]! + 1);
    return isInWidth && isInHeight && Math.abs(z) < w + radius;
  }
}
