import type { World } from '../scene';
import { freeLeftPictures, pictures, type Stage, setSharpness } from '../ui';
import { type Container, type TextureSource, Ticker, ViewContainer, WebGLRenderer } from '../ui/pixi';
import { arrives } from './arrives';
import type { Resolution } from './resolution';
import type { WorldPainter } from './world-painter';

/** Comes with the first 3D picture, or ahead of it. */
export const bringPainter = () => import('./world-painter');

/**
 * Milliseconds after which the graphics card forgets a single picture that nobody shows. Those of the lobby are still
 * there when the player comes back.
 */
const longestBattle = 600_000;

const background = [0x1d / 255, 0x16 / 255, 0x30 / 255] as const;

/** The canvas. The world and the 2D screens above it are drawn in one graphics context. */
export class Display {
  readonly canvas = document.createElement('canvas');
  private readonly context = openContext(this.canvas);
  private readonly screens = new WebGLRenderer();
  private painter: WorldPainter | undefined;
  private world: World | undefined;

  /** Whether the last picture had the world on the whole screen. */
  showsWorld = false;

  readonly isLost = () => this.context.isContextLost();

  /** Resolves when the browser can draw again. */
  async isBack(): Promise<void> {
    if (!this.isLost()) return;
    await new Promise((resolve) =>
      this.canvas.addEventListener('webglcontextrestored', resolve, { once: true }),
    );
  }

  async open(width: number, height: number, scale: number): Promise<void> {
    Ticker.system.autoStart = false; // else it asks the screen for pictures of its own
    await this.screens.init({
      canvas: this.canvas, // without it nothing recovers after a lost context
      context: this.context,
      width,
      height,
      resolution: scale,
      clearBeforeRender: false,
      skipExtensionImports: true, // the stage hears touches and keys by itself
      gcMaxUnusedTime: longestBattle,
    });
    pictures.onNew = (image) => this.upload(image);
    pictures.canShow = (image) => {
      const isThere = arrives(this.context, image);
      this.screens.resetState();
      return isThere;
    };
    // some browsers show a white page with a broken picture
    this.canvas.addEventListener('webglcontextlost', () =>
      this.canvas.style.setProperty('visibility', 'hidden'),
    );
    this.canvas.addEventListener('webglcontextrestored', () =>
      this.canvas.style.removeProperty('visibility'),
    );
  }

  private upload(image: TextureSource): void {
    if (this.isLost()) return;
    if (this.painter) this.screens.resetState();
    this.screens.texture.initSource(image);
  }

  async showWorld(world: World): Promise<void> {
    const { WorldPainter } = await bringPainter();
    await this.isBack(); // it could not even begin
    const painter = new WorldPainter(this.canvas, this.context, this.screens);
    this.painter = painter;
    const loadSprites = () => void painter.loadSprites(world.assets);
    loadSprites();
    this.canvas.addEventListener('webglcontextrestored', loadSprites);
    world.painter = this.painter;
    this.world = world;
  }

  /** On a slow machine, the world is coarser than the screens, or even leaves out what makes drawing slow. */
  resize(width: number, height: number, { full: scale, scale: ofWorld, isTooSlow }: Resolution): void {
    setSharpness(scale);
    void pictures.refresh();
    const [across, down] = [width * scale, height * scale].map(Math.round);
    // a canvas loses its picture with each new size, even if it is the old one
    if (this.canvas.width !== across || this.canvas.height !== down)
      this.screens.resize(width, height, scale);
    this.painter?.resize(width, height, scale, ofWorld);
    if (!this.world) return;
    this.world.width = width;
    this.world.height = height;
    this.world.isPlain = isTooSlow;
  }

  draw(stage: Stage): void {
    if (this.isLost()) return;
    const isDrawn = (this.world && this.painter?.draw(this.world, !stage.coversWorld)) ?? false;
    this.showsWorld = isDrawn;
    // between two screens, while the next one loads, the last picture stays
    if (!isDrawn && isBlank(stage.display)) return;
    if (this.painter) this.screens.resetState();
    if (!isDrawn) this.clear();
    // else pixi fills its own textures with the colour that was set last
    this.context.clearColor(0, 0, 0, 0);
    this.screens.render({ container: stage.display });
    freeLeftPictures();
    Ticker.system.update();
  }

  private clear(): void {
    const gl = this.context;
    gl.bindFramebuffer(gl.FRAMEBUFFER, null);
    gl.clearColor(...background, 1);
    gl.clear(gl.COLOR_BUFFER_BIT | gl.STENCIL_BUFFER_BIT);
  }
}

/** Whether there is nothing to see but empty layers. */
function isBlank(node: Container): boolean {
  return !node.visible || (!(node instanceof ViewContainer) && node.children.every(isBlank));
}

function openContext(canvas: HTMLCanvasElement): WebGL2RenderingContext {
  const context = canvas.getContext('webgl2', {
    alpha: false,
    antialias: false,
    depth: true,
    stencil: true, // for masks
    powerPreference: 'high-performance',
  });
  if (!context) throw new Error('This device can not draw the game: WebGL 2 is missing');
  return context;
}
