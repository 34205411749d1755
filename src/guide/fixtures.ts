import type { GuideStep } from '../data/guide-step';
import { findView, type UINode, type ViewOf } from '../engine/ui';
import type { Game } from '../start/fixtures';
import { GuideOverlay } from './guide-overlay';

const overlayIn = (node: UINode): boolean => node instanceof GuideOverlay || node.children.some(overlayIn);

/** For tests: whether a step of the tutorial lies over the screen. */
export const isShown = ({ host }: Game): boolean => overlayIn(host.engine.stage);

/** For tests: waits until a step is shown. */
export async function see(game: Game, step: GuideStep): Promise<void> {
  const { guideData } = game.app.appData;
  await game.host.until(() => guideData.guideIndex === step && isShown(game), 60_000);
}

/** For tests: the time in which a player looks at what is new before he presses it. */
export const look = ({ host }: Game): Promise<void> => host.play(100, 8);

/** For tests: a screen, as soon as it is there. */
export async function open<Path extends string>({ host }: Game, path: Path): Promise<ViewOf<Path>> {
  const view = () => findView(host.engine.stage, path);
  await host.until(view, 60_000);
  return view()!;
}

/** For tests: hears the story of the first night out, and goes on to the map. */
export async function hearStory(game: Game): Promise<void> {
  const story = await open(game, 'TextDelayShow/TextDelayShow');
  await game.host.until(() => story.btn_close.visible);
  game.host.tap(story.btn_close);
  await look(game);
}
