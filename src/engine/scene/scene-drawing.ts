import {
  Frustum,
  Matrix4,
  type Mesh,
  type Object3D,
  type Scene,
  SkinnedMesh,
  Vector3,
  type Vector4,
} from 'three';
import type { SceneCamera } from './camera';
import { outlineNearSquares } from './from-afar';
import type { Parts } from './parts';
import { Quads } from './quads';
import { isSquare } from './scatter';
import { type Stamps, shareShapes } from './stamps';
import { Sun } from './sun';
import { giantly, heroes, subjects } from './veil';

/** Shapes that nobody has seen yet, and that a picture makes ready besides its own. */
const triedAtOnce = 2;

const sight = new Frustum();
const toPicture = new Matrix4();
const facing = { right: new Vector3(), up: new Vector3(), place: new Vector3() };
const place = new Vector3();

/** What the nodes of a scene draw together: soft shadows, particles and trails, and shapes of which there are many copies. */
export class SceneDrawing {
  private readonly quads = new Quads();
  private readonly stamps: Stamps[] = [];
  private readonly squares: readonly Mesh[];

  constructor(private readonly scene: Scene) {
    scene.matrixWorldAutoUpdate = false; // see `placeShown`
    scene.add(this.quads.mesh);
    this.squares = scene.children.filter(isSquare);
  }

  /** Draws what has the same shape below a node at once, with all copies that are made of it from now on. */
  shareShapes(model: Object3D): void {
    this.stamps.push(...shareShapes(model, this.scene));
  }

  /** Gets all of it ready for a camera, and lets the sun follow it. Some of `live` may belong to other scenes. */
  prepare(camera: SceneCamera, width: number, height: number, live: readonly Parts[]): void {
    camera.prepare(width, height);
    for (const child of this.scene.children) if (child instanceof Sun) child.follow(camera);
    placeShown(this.scene);
    outlineNearSquares(this.squares, camera);
    subjects.value.forEach((seen, i) => {
      see(camera, camera.subjects[i], seen);
    });
    see(camera, camera.hero, heroes.figure);
    heroes.giant.copy(heroes.figure).w *= giantly;
    camera.matrixWorld.extractBasis(facing.right, facing.up, facing.place);
    facing.place.setFromMatrixPosition(camera.matrixWorld);
    this.fillQuads(live);
    sight.setFromProjectionMatrix(
      toPicture.multiplyMatrices(camera.projectionMatrix, camera.matrixWorldInverse),
    );
    this.fillStamps(live);
  }

  private isShown(node: Object3D): boolean {
    return shownRoot(node) === this.scene;
  }

  private fillQuads(live: readonly Parts[]): void {
    const { quads } = this;
    quads.begin();
    for (let i = 0; i < live.length; i++) {
      const { node, shadow } = live[i]!;
      if (shadow && this.isShown(node)) shadow.draw(quads);
    }
    for (let i = 0; i < live.length; i++) {
      const { node, emitter, trail } = live[i]!;
      if (!(emitter || trail) || !this.isShown(node)) continue;
      emitter?.draw(quads, node.matrixWorld, facing);
      trail?.draw(quads, node.matrixWorld, facing);
    }
    quads.end();
  }

  private fillStamps(live: readonly Parts[]): void {
    const all = this.stamps;
    for (let i = 0; i < all.length; i++) all[i]!.begin();
    for (let i = 0; i < live.length; i++) {
      const { node, stamps } = live[i]!;
      if (stamps?.isIn(sight, node.matrixWorld) && this.isShown(node)) stamps.add(node.matrixWorld);
    }
    let tried = 0;
    for (let i = 0; i < all.length; i++) {
      const isTried = all[i]!.isUntried && tried < triedAtOnce;
      if (isTried) tried += 1;
      all[i]!.end(isTried);
    }
  }

  dispose(): void {
    this.quads.dispose();
  }
}

/** Where the camera sees a subject, if there is one. */
function see(camera: SceneCamera, subject: Vector4 | undefined, into: Vector4): void {
  const { x = 0, y = 0, z = 0, w = 0 } = subject ?? {};
  place.set(x, y, z).applyMatrix4(camera.matrixWorldInverse);
  into.set(place.x, place.y, place.z, w);
}

/** The uppermost node above this one, if it and all in between are visible. */
export function shownRoot(node: Object3D): Object3D | undefined {
  let top = node;
  while (top.visible && top.parent) top = top.parent;
  return top.visible ? top : undefined;
}

/** Three would also place what is hidden, and a battle keeps more of that than it shows. */
function placeShown(node: Object3D): void {
  if (!node.visible) return;
  node.updateMatrix();
  if (node.parent) node.matrixWorld.multiplyMatrices(node.parent.matrixWorld, node.matrix);
  else node.matrixWorld.copy(node.matrix);
  if (node instanceof SkinnedMesh) node.bindMatrixInverse.copy(node.matrixWorld).invert();
  for (let i = 0; i < node.children.length; i++) placeShown(node.children[i]!);
}
