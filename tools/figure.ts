import { createSkeleton, type SceneDesc, type Stage, type UINode } from '../src/engine/ui';

let coming = 0;

/** How many figures are still to be read. */
export const figuresOnTheirWay = () => coming;

/** Adds a figure to a screen, as it is some milliseconds into one of its clips. */
export async function showFigure(name: string, parent: UINode, clip: string | number, ms: number) {
  coming += 1;
  const file = await fetch(`/skeleton/${name}.json`);
  const figure = createSkeleton((await file.json()) as SceneDesc);
  coming -= 1;
  parent.addChild(figure).play(clip);
  let root = parent;
  while (root.parent) root = root.parent;
  (root as Stage).advance(ms);
  return figure;
}
