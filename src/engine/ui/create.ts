import { Box, HBox, VBox } from './box';
import { Button } from './button';
import type { NodeDesc, SceneDesc } from './description';
import { ImageNode } from './image';
import { Label } from './label';
import type { UINode } from './node';
import { View } from './view';
import type { ViewMap } from './view-map';

export type ViewOf<Path extends string> = Path extends keyof ViewMap ? ViewMap[Path] : View;

let scenes: Record<string, SceneDesc> = {};

/** To be called once, before the first view is made. */
export function installScenes(map: Record<string, SceneDesc>): void {
  scenes = map;
}

export function hasScene(path: string): boolean {
  return path in scenes;
}

/** Makes the view of a scene path at once. Its pictures appear as soon as they are loaded. */
export function createView<Path extends string>(path: Path): ViewOf<Path> {
  const desc = scenes[path];
  if (!desc) throw new Error(`There is no screen "${path}"`);
  const view = new View();
  view.scenePath = path;
  describe(view, desc, view);
  return view as unknown as ViewOf<Path>;
}

/** 'ui.Battle.TaskItemUI' gives 'Battle/TaskItem'. */
export function pathOfRegisteredName(name: string): string {
  return name.replace(/^ui\./, '').replace(/UI$/, '').replaceAll('.', '/');
}

const kinds: Partial<Record<NodeDesc['kind'], new () => UINode>> = {
  box: Box,
  hbox: HBox,
  vbox: VBox,
  image: ImageNode,
  sprite: ImageNode,
  label: Label,
  button: Button,
};

/** Properties that are not simply taken over by the node. */
const handled = new Set(['kind', 'var', 'view', 'mask', 'children', 'animations']);

function createNode(desc: NodeDesc): UINode {
  if (desc.view) return createView(pathOfRegisteredName(desc.view));
  return new (kinds[desc.kind] ?? Box)();
}

const captionStyle = new Set([
  'font',
  'size',
  'color',
  'bold',
  'italic',
  'stroke',
  'strokeColor',
  'align',
  'valign',
]);

function describe(node: UINode, desc: NodeDesc, view: View): void {
  for (const key in desc) {
    if (handled.has(key)) continue;
    const target = node instanceof Button && captionStyle.has(key) ? node.label : node;
    (target as unknown as Record<string, unknown>)[key] = desc[key as keyof NodeDesc];
  }
  for (const childDesc of desc.children ?? []) {
    const child = createNode(childDesc);
    describe(child, childDesc, view);
    node.addChild(child);
    if (childDesc.mask) node.mask = child;
    if (childDesc.var) (view as unknown as Record<string, unknown>)[childDesc.var] = child;
  }
}
