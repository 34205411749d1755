import {
  Color,
  LinearMipmapLinearFilter,
  type Material,
  type Mesh,
  type Object3D,
  Texture as PaintedTexture,
  PCFShadowMap,
  Scene,
  SRGBColorSpace,
  Vector4,
  WebGLRenderer,
  WebGLRenderTarget,
} from 'three';
import type { Loader } from '../assets';
import { type Painter, type Picture, SceneCamera, type World } from '../scene';
import { outlineLayer, outlines } from '../scene/outline';
import { setSheet } from '../scene/quads';
import { lightScene, Sun } from '../scene/sun';
import { freeWhenUnused, leavePicture, previewsInSight, usePicture } from '../ui';
import { ExternalSource, groupD8, type WebGLRenderer as ScreenRenderer, Texture } from '../ui/pixi';

interface Target {
  target: WebGLRenderTarget;
  source: ExternalSource;
}

const white = new Color('white');
const place = new Vector4();
/** In milliseconds. A graphics card that was taken away never says that it is ready. */
const longestWarmUp = 3000;

function createTarget(width: number, height: number, samples = 0): WebGLRenderTarget {
  const target = new WebGLRenderTarget(width, height, { samples });
  target.texture.colorSpace = SRGBColorSpace;
  target.texture.internalFormat = 'RGBA8'; // else the picture stays empty
  // internal to three: colours as on the screen, else far too dark
  return Object.assign(target, { isXRRenderTarget: true });
}

/** Draws the world with three into the canvas that the 2D screens share. */
export class WorldPainter implements Painter {
  private readonly renderer: WebGLRenderer;
  private readonly targets = new Map<Picture, Target>();
  private readonly litScene = new Scene();
  private readonly anyCamera = new SceneCamera();
  private readonly unseen = createTarget(1, 1);
  private width = 0;
  private height = 0;
  private scale = 1;
  /** Takes the picture of the world when that is coarser than the screens above it. */
  private coarse: WebGLRenderTarget | null = null;

  constructor(
    canvas: HTMLCanvasElement,
    private readonly context: WebGL2RenderingContext,
    private readonly screens: ScreenRenderer,
  ) {
    // pixi leaves settings behind that three, which fills some textures at once, does not expect
    const tidy = () => {
      context.pixelStorei(context.UNPACK_FLIP_Y_WEBGL, false);
      context.pixelStorei(context.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
    };
    tidy();
    canvas.addEventListener('webglcontextrestored', tidy);
    this.renderer = new WebGLRenderer({ canvas, context });
    this.renderer.debug.checkShaderErrors = import.meta.env.DEV; // to ask for them halts the game
    this.renderer.shadowMap.enabled = true;
    this.renderer.shadowMap.type = PCFShadowMap;
    lightScene(this.litScene);
    this.anyCamera.layers.enable(outlineLayer);
    // both renderers recover by themselves and in their own order; the pictures come after them
    canvas.addEventListener('webglcontextrestored', () => queueMicrotask(() => this.restorePictures()));
  }

  /** The canvas itself belongs to the 2D screens, and has their scale. */
  resize(width: number, height: number, scale: number, ownScale: number): void {
    this.width = width;
    this.height = height;
    this.scale = ownScale;
    this.coarse?.dispose();
    this.coarse =
      ownScale < scale ? createTarget(Math.round(width * ownScale), Math.round(height * ownScale)) : null;
  }

  /** Draws the previews, and the world itself if it can be seen. False when no camera has drawn on the whole screen. */
  draw(world: World, isInSight: boolean): boolean {
    const { renderer } = this;
    const cameras = world.activeCameras;
    if (!cameras.length) return false;
    renderer.resetState();
    for (const camera of cameras) {
      if (!camera.picture?.texture || !previewsInSight.has(camera.picture.texture)) continue;
      renderer.setRenderTarget(this.targets.get(camera.picture)!.target);
      this.drawCamera(world, camera, camera.picture.width, camera.picture.height);
    }
    let isCovered = false;
    for (const camera of cameras) {
      if (camera.picture || !isInSight) continue;
      const [, , width, height] = camera.area;
      this.aimAt(camera);
      this.drawCamera(world, camera, this.width, this.height);
      isCovered ||= width === 1 && height === 1;
    }
    renderer.setRenderTarget(null);
    renderer.setScissorTest(false);
    if (isCovered && this.coarse) this.enlarge(this.coarse);
    return isCovered;
  }

  /** Lets the next drawing fill the camera's part of the screen. */
  private aimAt({ area: [left, top, width, height] }: SceneCamera): void {
    const { renderer, coarse, scale } = this;
    const [x, y] = [left * this.width, (1 - top - height) * this.height].map((side) => side * scale);
    place.set(x!, y!, width * this.width * scale, height * this.height * scale);
    if (coarse) {
      coarse.viewport.copy(place);
      coarse.scissor.copy(place);
      coarse.scissorTest = true;
    } else {
      renderer.setViewport(place);
      renderer.setScissor(place);
      renderer.setScissorTest(true);
    }
    renderer.setRenderTarget(coarse);
  }

  /** Brings the coarse picture onto the whole canvas. */
  private enlarge(coarse: WebGLRenderTarget): void {
    const { context: gl, renderer } = this;
    renderer.clear(false, true, true); // the screens' masks begin with a clean stencil
    const { __webglFramebuffer: picture } = renderer.properties.get(coarse) as {
      __webglFramebuffer: WebGLFramebuffer;
    };
    gl.bindFramebuffer(gl.READ_FRAMEBUFFER, picture);
    const { drawingBufferWidth: width, drawingBufferHeight: height } = gl;
    gl.blitFramebuffer(
      0,
      0,
      coarse.width,
      coarse.height,
      0,
      0,
      width,
      height,
      gl.COLOR_BUFFER_BIT,
      gl.LINEAR,
    );
    gl.bindFramebuffer(gl.READ_FRAMEBUFFER, null);
  }

  open(picture: Picture): void {
    const { width, height } = picture;
    const target = createTarget(width, height, 4);
    const source = new ExternalSource({
      resource: this.textureOf(target),
      renderer: this.screens,
      width,
      height,
    });
    picture.texture = new Texture({ source, rotate: groupD8.MIRROR_VERTICAL });
    this.targets.set(picture, { target, source });
    freeWhenUnused(source, () => {
      source.destroy();
      target.dispose();
    });
    usePicture(source);
  }

  close(picture: Picture): void {
    const opened = this.targets.get(picture);
    this.targets.delete(picture);
    picture.texture = null;
    if (opened) leavePicture(opened.source);
  }

  async warmUp(node: Object3D, scene = this.litScene): Promise<void> {
    this.renderer.resetState();
    node.traverse((each) => {
      const { geometry, material } = each as Mesh;
      const { map } = (material ?? {}) as { map?: PaintedTexture | null };
      if (map) this.renderer.initTexture(map);
      if (geometry && !geometry.boundingSphere) geometry.computeBoundingSphere();
    });
    const isReady = this.renderer.compileAsync(node, this.anyCamera, scene);
    await Promise.race([isReady, new Promise((resolve) => setTimeout(resolve, longestWarmUp))]);
    node.traverse((each) => this.askForUniforms((each as Mesh).material as Material | undefined));
  }

  async rehearse(scene: Scene): Promise<void> {
    await this.warmUp(scene, scene);
    this.renderer.resetState();
    this.renderer.setRenderTarget(this.unseen);
    this.renderer.render(scene, this.anyCamera);
    this.renderer.setRenderTarget(null);
  }

  /** The first drawing would do so, for all shaders at once. */
  private askForUniforms(material: Material | undefined): void {
    const { currentProgram } = (material ? this.renderer.properties.get(material) : {}) as {
      currentProgram?: { isReady(): boolean; getUniforms(): unknown };
    };
    if (currentProgram?.isReady()) currentProgram.getUniforms();
  }

  shaders(): Map<string, string[][]> {
    const context = this.renderer.getContext();
    const found = new Map<string, string[][]>();
    for (const { name, vertexShader, fragmentShader } of this.renderer.info.programs ?? []) {
      const sources = [vertexShader, fragmentShader].map((shader) => context.getShaderSource(shader) ?? '');
      const defines = sources.join('\n').matchAll(/^#define (\w+)/gm);
      found.set(name, [...(found.get(name) ?? []), [...new Set([...defines].map(([, define]) => define!))]]);
    }
    return found;
  }

  /** Only the graphics card keeps the particles' picture; if the card loses it, the file is read again. */
  async loadSprites(assets: Loader): Promise<void> {
    setSheet(null);
    const file = await assets.bytes('Texture/particles.png');
    if (!file) return;
    const image = await createImageBitmap(new Blob([file]), { premultiplyAlpha: 'none' });
    const sheet = new PaintedTexture(image);
    sheet.flipY = false;
    sheet.minFilter = LinearMipmapLinearFilter;
    sheet.needsUpdate = true;
    this.renderer.resetState();
    this.renderer.initTexture(sheet);
    image.close();
    setSheet(sheet);
  }

  private drawCamera(world: World, camera: SceneCamera, width: number, height: number): void {
    const scene = world.sceneOf(camera)!;
    world.prepare(scene, camera, width, height);
    outlines.pixel.value.set(2 / width, 2 / height);
    if (world.isPlain) camera.layers.disable(outlineLayer);
    else camera.layers.enable(outlineLayer);
    // a portrait has no ground, and figures take no shadows
    const hasShadows = !world.isPlain && !camera.picture;
    for (const child of scene.children) if (child instanceof Sun) child.showShadows(hasShadows);
    const { colour, alpha } = camera.clearColour ?? { colour: scene.fog?.color ?? white, alpha: 1 };
    this.renderer.setClearColor(colour, alpha);
    this.renderer.render(scene, camera);
  }

  private restorePictures(): void {
    for (const [{ width, height }, { target, source }] of this.targets)
      source.updateGPUTexture(this.textureOf(target), width, height);
  }

  private textureOf(target: WebGLRenderTarget): WebGLTexture {
    this.renderer.initRenderTarget(target);
    return (this.renderer.properties.get(target.texture) as { __webglTexture: WebGLTexture }).__webglTexture;
  }
}
