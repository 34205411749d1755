import { ScreenAdapter } from '../src/app/screen-adapter';
import { StringUtil } from '../src/app/utils/string-util';
import { Loader, readFonts, readPictures, WebFiles } from '../src/engine/assets';
import { fitScreen } from '../src/engine/host/screen';
import {
  createView,
  installScenes,
  installTexts,
  type SceneDesc,
  Stage,
  stageWidth,
  type UINode,
} from '../src/engine/ui';
import { WebGLRenderer } from '../src/engine/ui/pixi';
import { figuresOnTheirWay } from './figure';
import type { Fill, Samples } from './samples';

/** `samples/Lobby.ts` has the contents of the folder's screens. */
const sampleFiles = import.meta.glob<{ default: Samples }>('./samples/*.ts');
/** Frames without a new picture after which all that a screen asked for has come. */
const calm = 3;
/** Room around a small part. */
const edge = 24;

interface ShowcaseOptions {
  /** zh_cn, zh_tw or en, as in the game's own address. */
  lang: string;
  /** The player's screen, in the page's pixels. */
  width: number;
  height: number;
  /** Colour behind screens that don't fill the stage. */
  back: string;
}

/** Shows the game's screens with lively contents, one at a time. */
export class Showcase {
  readonly canvas: HTMLCanvasElement;
  /** Paths of all screens. */
  readonly paths: readonly string[];
  private stage = new Stage();
  private view: UINode = this.stage;

  private constructor(
    private readonly loader: Loader,
    scenes: Record<string, SceneDesc>,
    private readonly text: (key: string) => string,
    private readonly renderer: WebGLRenderer,
    private readonly height: number,
  ) {
    this.canvas = renderer.canvas as HTMLCanvasElement;
    this.paths = Object.keys(scenes);
  }

  static async open({ lang, width, height, back }: ShowcaseOptions): Promise<Showcase> {
    const loader = new Loader(new WebFiles('/'));
    readPictures(loader);
    readFonts(loader);
    await loader.prepare();
    await loader.get('font', 'font/TitleFont.ttf');
    const scenes = (await loader.json<Record<string, SceneDesc>>('ui.json')) ?? {};
    installScenes(scenes);
    const text = await readLanguage(loader, lang);
    const screen = fitScreen(width, height);
    const renderer = new WebGLRenderer();
    await renderer.init({
      width: screen.width,
      height: screen.height,
      resolution: (screen.clientWidth / screen.width) * devicePixelRatio,
      background: back,
      preserveDrawingBuffer: true,
    });
    return new Showcase(loader, scenes, text, renderer, screen.height);
  }

  /** Builds a screen and fills it; `settle` shows it. */
  async show(path: string): Promise<UINode> {
    this.stage.destroy();
    this.stage = new Stage(this.height);
    const view = createView(path) as UINode;
    if (!view.width || !view.height) view.resize(stageWidth, this.height);
    this.stage.addChild(view);
    const { adapter } = view as UINode & { adapter?: UINode };
    if (adapter) ScreenAdapter.fit(adapter);
    const file = await sampleFiles[`./samples/${path.split('/')[0]}.ts`]?.();
    const fill = file?.default[path as keyof Samples] as Fill<UINode> | undefined;
    fill?.(view, (key, ...values) => StringUtil.Format(this.text(key), ...values));
    this.view = view;
    if (this.isPart && !view.x && !view.y) view.pos(edge, edge);
    return view;
  }

  /** A picture of what is shown now, without the empty stage around a small part. */
  async takePicture(): Promise<Blob> {
    const { canvas, view } = this;
    const { width, height } = this.isPart
      ? { width: view.width + edge * 2, height: view.height + edge * 2 }
      : this.stage;
    const pixels = canvas.width / stageWidth;
    const picture = new OffscreenCanvas(Math.ceil(width * pixels), Math.ceil(height * pixels));
    picture.getContext('2d')!.drawImage(canvas, 0, 0);
    return picture.convertToBlob();
  }

  /** Something that other screens hold, as a list's cell. */
  private get isPart(): boolean {
    const standsAlone = this.stage.children.length <= 2; // with the layer of the dialogs
    return standsAlone && this.view.width < stageWidth && this.view.height < this.height / 2;
  }

  /** Draws frame after frame until no more pictures arrive. */
  async settle(): Promise<void> {
    for (let quiet = 0; quiet < calm; quiet = this.isLoading ? 0 : quiet + 1) {
      this.draw();
      await new Promise((resolve) => setTimeout(resolve, 4));
    }
    this.draw();
  }

  draw(): void {
    this.stage.prepare();
    this.renderer.render(this.stage.display);
  }

  private get isLoading(): boolean {
    return this.loader.pending + figuresOnTheirWay() > 0;
  }
}

async function readLanguage(loader: Loader, lang: string): Promise<(key: string) => string> {
  const table = await loader.json<{ LanguageConfig: Record<string, string>[] }>('config/LanguageConfig.json');
  const texts = new Map(table?.LanguageConfig.map((row) => [row.ID!, row[lang] ?? '']));
  const text = (key: string) => texts.get(key) ?? '';
  installTexts(text);
  return text;
}
