/**
 * Shows one screen of the game by itself: /tools/view.html?view=Lobby/LobbyView. Without a name it lists what there is.
 */
import { Loader, readFonts, readPictures, WebFiles } from '../src/engine/assets';
import { createView, installScenes, type SceneDesc, Stage, stageWidth } from '../src/engine/ui';
import { WebGLRenderer } from '../src/engine/ui/pixi';

const query = new URLSearchParams(location.search);
const path = query.get('view');

function tell(text: string) {
  document.body.append(Object.assign(document.createElement('pre'), { textContent: text }));
}

async function showView(path: string, loader: Loader) {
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

const loader = new Loader(new WebFiles('/'));
readPictures(loader);
readFonts(loader);
await loader.prepare();
const scenes = (await loader.json<Record<string, SceneDesc>>('ui.json')) ?? {};
installScenes(scenes);
if (path && scenes[path]) await showView(path, loader);
else tell(`${path ? `There is no screen "${path}".\n\n` : ''}${Object.keys(scenes).join('\n')}`);
