import { createSkeleton, type SceneDesc, type Stage, type UINode } from '../src/engine/ui';

/** Adds a figure to a screen, as it is some milliseconds into one of its clips. */
export async function showFigure(name: string, parent: UINode, clip: string | number, ms: number) {
  const file = await fetch(`/skeleton/${name}.json`);
  const figure = createSkeleton((await file.json()) as SceneDesc);
  parent.addChild(figure).play(clip);
  let root = parent;
  while (root.parent) root = root.parent;
  (root as Stage).advance(ms);
  return figure;
}
