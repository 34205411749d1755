import { type Object3D, Scene, type Vector3 } from 'three';
import type { Loader } from '../assets';
import type { FrameLoop } from '../core/frame-loop';
import type { Point } from '../core/maths';
import { Contacts } from '../physics';
import { stageWidth, usualHeight } from '../ui/stage-size';
import { SceneCamera } from './camera';
import { type Collider, stopsRays } from './collider';
import { copyNode, destroyNode } from './copy';
import { readModel, readMotions } from './model';
import type { MotionSet } from './motions';
import { findParts, type Parts } from './parts';
import { Picture } from './picture';
import { sampleScenes } from './samples';
import { SceneDrawing, shownRoot } from './scene-drawing';

/** What draws the world. Without one, everything else goes on as usual. */
export interface Painter {
  /** Gives a picture its texture. */
  open(picture: Picture): void;
  close(picture: Picture): void;
  /** Makes all shaders of a node ready for a scene. */
  warmUp(node: Object3D, scene?: Scene): Promise<void>;
  /** Draws a scene where nobody sees it, so that none of its shaders is missing from then on. */
  rehearse(scene: Scene): Promise<void>;
  /** The defines of each shader that was made, by the names of their materials. */
  shaders(): Map<string, string[][]>;
}

/** The 3D part of the game: its scenes, and what lives on their nodes. */
export class World {
  readonly scenes: Scene[] = [];
  painter: Painter | null = null;
  /** Of the 2D stage, in its own pixels. Places on the screen are counted in them. */
  width = stageWidth;
  height = usualHeight;
  /** Without outlines and cast shadows, for slow machines: that halves the draw calls. */
  isPlain = false;
  private readonly contacts = new Contacts<Object3D>();
  private colliding: Collider[] = [];
  private stillColliding: Collider[] = [];
  /** Hundreds, walked by their numbers many times in each frame: an iterator would leave an object behind for each. */
  private readonly live: Parts[] = [];
  private liveCount = 0;
  private readonly cameras: SceneCamera[] = [];
  private readonly drawings = new Map<Scene, SceneDrawing>();
  private frame = 0;
  private rehearsal: Promise<void> | undefined;

  constructor(
    loop: FrameLoop,
    readonly assets: Loader,
  ) {
    loop.add('contacts', this.touch, this);
    loop.add('update', this.update, this);
    loop.add('lateUpdate', this.lateUpdate, this);
    loop.add('animate', this.animate, this);
  }

  /** A new copy of a model or scene file; null when it is missing. Paths are the game's own. */
  async load<T extends Object3D>(path: string): Promise<T | null> {
    const model = await this.assets.get<T>('model', path);
    if (!model) return null;
    await this.assets.turn();
    const copy = copyNode(model);
    if (copy instanceof Scene) await this.warmUpScene(copy);
    return copy;
  }

  /** One shape after the other, since a whole map takes long. */
  private async warmUpScene(scene: Scene): Promise<void> {
    const isReady: (Promise<void> | undefined)[] = [];
    for (const node of scene.children) {
      await this.assets.turn();
      isReady.push(this.painter?.warmUp(node, scene));
    }
    await Promise.all(isReady);
  }

  /** For the loader: reads a file once, all copies are made from it. */
  async read(path: string, file: ArrayBuffer): Promise<Object3D> {
    const isScene = path.endsWith('.scene.glb');
    const folder = path.slice(0, path.lastIndexOf('/') + 1);
    const name = path.slice(folder.length).replace(/(\.scene)?\.glb$/, '');
    const loadMotions = (motions: string) => this.assets.get<MotionSet>('motions', `${folder}${motions}.glb`);
    return readModel(file, name, isScene, loadMotions, () => this.assets.turn());
  }

  readMotions(file: ArrayBuffer): Promise<MotionSet> {
    return readMotions(file);
  }

  add(scene: Scene): void {
    if (this.scenes.includes(scene)) return;
    this.scenes.push(scene);
    this.drawings.set(scene, new SceneDrawing(scene));
  }

  /** Draws what has the same shape below a node of a scene at once, with all copies that are made of it from now on. */
  shareShapes(model: Object3D, scene: Scene): void {
    this.drawings.get(scene)?.shareShapes(model);
  }

  /** Takes a scene off the screen; `destroyNode` frees it. */
  remove(scene: Scene): void {
    const index = this.scenes.indexOf(scene);
    if (index < 0) return;
    this.scenes.splice(index, 1);
    this.drawings.get(scene)!.dispose();
    this.drawings.delete(scene);
  }

  createPicture(width: number, height: number): Picture {
    const picture = new Picture(width, height);
    this.painter?.open(picture);
    return picture;
  }

  destroyPicture(picture: Picture): void {
    this.painter?.close(picture);
  }

  /** Where a point of the world lies on the 2D stage. */
  toStage(camera: SceneCamera, point: Vector3): Vector3 {
    return camera.project(point, this.width, this.height);
  }

  /** Can a camera see a point, or a part of a ball around it? The edge of the picture counts as outside. */
  isInView(camera: SceneCamera, point: Point, radius = 0): boolean {
    return camera.sees(point, this.width, this.height, radius);
  }

  /** The node of the first collider between two points. */
  castRay(from: Point, to: Point): Object3D | null {
    return this.contacts.castRay(from, to, stopsRays)?.body.owner ?? null;
  }

  /** Makes a node's shaders ready for the scene that came last, so that its first drawing does not stall the game. */
  async warmUp(node: Object3D): Promise<void> {
    await this.assets.turn();
    await this.painter?.warmUp(node, this.scenes.at(-1));
  }

  /** Makes all shaders that the game may ever need ready, in small pieces, while the player looks at something else. */
  rehearse(): Promise<void> {
    this.rehearsal ??= this.drawSamples();
    return this.rehearsal;
  }

  private async drawSamples(): Promise<void> {
    if (!this.painter) return;
    for (const scene of sampleScenes()) {
      await this.assets.turn();
      await this.painter.rehearse(scene);
      destroyNode(scene);
    }
  }

  /** The cameras that draw now, in the order of their scenes. */
  get activeCameras(): readonly SceneCamera[] {
    return this.cameras;
  }

  /** The scene in which a node can be seen: it and all above it are visible. */
  sceneOf(node: Object3D): Scene | undefined {
    const root = shownRoot(node) as Scene | undefined;
    return root && this.scenes.includes(root) ? root : undefined;
  }

  /** Gets ready what the nodes of a scene draw together, for a camera. */
  prepare(scene: Scene, camera: SceneCamera, width: number, height: number): void {
    this.drawings.get(scene)!.prepare(camera, width, height, this.live);
  }

  private touch(): void {
    this.frame += 1;
    this.findLive();
    const { colliding, stillColliding, live } = this;
    for (let i = 0; i < live.length; i++) {
      const { collider } = live[i]!;
      if (!collider?.enabled) continue;
      collider.seen = this.frame;
      collider.follow();
      this.contacts.add(collider.body);
      stillColliding.push(collider);
    }
    for (const collider of colliding) if (collider.seen !== this.frame) this.contacts.remove(collider.body);
    colliding.length = 0;
    this.colliding = stillColliding;
    this.stillColliding = colliding;
    this.contacts.step();
  }

  private update(): void {
    const { live } = this;
    for (let i = 0; i < live.length; i++) {
      const parts = live[i]!;
      const { scripts } = parts;
      for (let k = 0; k < scripts.length; k++) {
        const script = scripts[k]!;
        if (!this.sceneOf(parts.node)) break;
        const index = parts.scripts.indexOf(script);
        if (index < 0) continue; // another one has just removed it
        if (parts.awake <= index) {
          parts.awake += 1;
          script.awake?.();
        }
        script.update?.();
      }
    }
  }

  private lateUpdate(): void {
    const { live } = this;
    for (let i = 0; i < live.length; i++) {
      const { node, scripts } = live[i]!;
      for (let k = 0; k < scripts.length; k++) {
        const script = scripts[k]!;
        if (script.lateUpdate && this.sceneOf(node)) script.lateUpdate();
      }
    }
  }

  private animate(ms: number): void {
    this.findLive();
    const seconds = ms / 1000;
    const { live } = this;
    for (let i = 0; i < live.length; i++) {
      const { animator, face, emitter, trail } = live[i]!;
      animator?.advance(seconds);
      face?.advance(seconds);
      emitter?.advance(seconds);
      trail?.advance(seconds);
    }
  }

  private findLive(): void {
    this.liveCount = this.cameras.length = 0;
    for (const scene of this.scenes) this.visit(scene);
    this.live.length = this.liveCount; // an emptied list would need new room each time
  }

  private visit(node: Object3D): void {
    if (!node.visible) return;
    const parts = findParts(node);
    if (parts) this.live[this.liveCount++] = parts;
    if (node instanceof SceneCamera) this.cameras.push(node);
    for (let i = 0; i < node.children.length; i++) this.visit(node.children[i]!);
  }
}
