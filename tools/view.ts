/**
 * Shows one screen of the game by itself: /tools/view.html?view=Lobby/LobbyView. Without a name it lists what there is.
 */
import { Loader, readFonts, readPictures, WebFiles } from '../src/engine/assets';
import {
  createView,
  installScenes,
  installTexts,
  type SceneDesc,
  Stage,
  stageWidth,
  type Timeline,
  type UINode,
} from '../src/engine/ui';
import { WebGLRenderer } from '../src/engine/ui/pixi';
import type { Fill, Samples } from './samples';

const query = new URLSearchParams(location.search);
const path = query.get('view');

function tell(text: string) {
  document.body.append(Object.assign(document.createElement('pre'), { textContent: text }));
}

/** The space that the game keeps for notch and banner. */
function keepMargins(view: UINode) {
  const { adapter } = view as UINode & { adapter?: UINode };
  if (!adapter) return;
  adapter.top += 60;
  adapter.bottom += 100;
}

/** `samples/Lobby.ts` has the contents of the folder's screens. */
const sampleFiles = import.meta.glob<{ default: Samples }>('./samples/*.ts');

async function fillWithSamples(path: string, view: UINode, text: (key: string) => string) {
  const file = await sampleFiles[`./samples/${path.split('/')[0]}.ts`]?.();
  const fill = file?.default[path as keyof Samples] as Fill<UINode> | undefined;
  fill?.(view, text);
}

/** `&clip=ani1&at=600` shows an animation as it is after so many milliseconds. */
function showMoment(view: UINode) {
  const clip = (view as unknown as Record<string, Timeline | undefined>)[query.get('clip') ?? ''];
  clip?.play(true);
  clip?.advance(Number(query.get('at')));
}

async function showView(path: string, loader: Loader, text: (key: string) => string) {
  const scale = innerWidth / stageWidth;
  const height = Math.round(innerHeight / scale);
  const renderer = new WebGLRenderer();
  await renderer.init({
    width: stageWidth,
    height,
    resolution: scale * devicePixelRatio,
    background: query.get('back') ?? '#3b3355',
    preserveDrawingBuffer: true,
  });
  document.body.append(renderer.canvas as HTMLCanvasElement);
  const stage = new Stage(height);
  const view = createView(path);
  if (!view.width || !view.height) view.resize(stageWidth, height);
  stage.addChild(view);
  keepMargins(view);
  await fillWithSamples(path, view, text);
  showMoment(view);
  let calm = 0;
  const draw = () => {
    stage.prepare();
    renderer.render(stage.display);
    calm = loader.pending ? 0 : calm + 1;
    // a few quiet frames: every picture that the view asked for has come
    document.documentElement.dataset.ready = String(calm > 3);
    requestAnimationFrame(draw);
  };
  draw();
}

async function readLanguage(loader: Loader) {
  const column = { en: 'en', tw: 'zh_tw' }[query.get('lang') ?? ''] ?? 'zh_cn';
  const table = await loader.json<{ LanguageConfig: Record<string, string>[] }>('config/LanguageConfig.json');
  const texts = new Map(table?.LanguageConfig.map((row) => [row.ID!, row[column]!]));
  const text = (key: string) => texts.get(key) ?? '';
  installTexts(text);
  return text;
}

const loader = new Loader(new WebFiles('/'));
readPictures(loader);
readFonts(loader);
await loader.prepare();
await loader.get('font', 'font/TitleFont.ttf');
const scenes = (await loader.json<Record<string, SceneDesc>>('ui.json')) ?? {};
installScenes(scenes);
const text = await readLanguage(loader);
if (path && scenes[path]) await showView(path, loader, text);
else tell(`${path ? `There is no screen "${path}".\n\n` : ''}${Object.keys(scenes).join('\n')}`);
