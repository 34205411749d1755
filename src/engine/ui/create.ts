import { Box, Columns, FittedBox, HBox, VBox } from './box';
import { Button } from './button';
import { CheckBox } from './check-box';
import { Circle } from './circle';
import type { NodeDesc, SceneDesc } from './description';
import { bindText } from './fixed-texts';
import { HtmlLabel } from './html-label';
import { ImageNode } from './image';
import { Label } from './label';
import { List } from './list';
import type { UINode } from './node';
import { Panel } from './panel';
import { Skeleton } from './skeleton';
import { TabBar } from './tab-bar';
import { TextInput } from './text-input';
import { Timeline } from './timeline';
import { View } from './view';
import type { ViewMap } from './view-map';

export type ViewOf<Path extends string> = Path extends keyof ViewMap ? ViewMap[Path] : View;

let scenes: Record<string, SceneDesc> = {};

/** To be called once, before the first view is made. */
export function installScenes(map: Record<string, SceneDesc>): void {
  scenes = map;
}

/** Makes the view of a scene path, as 'Lobby/LobbyView', at once. Its pictures appear as soon as they are loaded. */
export function createView<Path extends string>(path: Path): ViewOf<Path> {
  const desc = scenes[path];
  if (!desc) throw new Error(`There is no screen "${path}"`);
  const view = new View();
  view.scenePath = path;
  buildScene(view, desc, view);
  return view as unknown as ViewOf<Path>;
}

/** The first view of a scene path that hangs on a node or below it. */
export function findView<Path extends string>(root: UINode, path: Path): ViewOf<Path> | undefined {
  if (root instanceof View && root.scenePath === path) return root as unknown as ViewOf<Path>;
  for (const child of root.children) {
    const found = findView(child, path);
    if (found) return found;
  }
  return undefined;
}

/** 'ui.Battle.TaskItemUI' gives 'Battle/TaskItem'. */
export function pathOfRegisteredName(name: string): string {
  return name.replace(/^ui\./, '').replace(/UI$/, '').replaceAll('.', '/');
}

/** Makes a node of a file in "prefab/". Each call makes another one. */
export function createPrefab(desc: NodeDesc): UINode {
  const node = createNode(desc);
  buildScene(node, desc, node);
  return node;
}

/** Makes a figure of a file in "skeleton/". */
export function createSkeleton(desc: SceneDesc): Skeleton {
  const skeleton = new Skeleton();
  const nodes = buildNodes(skeleton, desc, skeleton);
  skeleton.setClips(desc, (id) => nodes.get(id));
  return skeleton;
}

const kinds: Record<NodeDesc['kind'], new () => UINode> = {
  view: View,
  dialog: View,
  scene: View,
  box: Box,
  hbox: HBox,
  vbox: VBox,
  columns: Columns,
  fitted: FittedBox,
  panel: Panel,
  image: ImageNode,
  sprite: ImageNode,
  label: Label,
  html: HtmlLabel,
  button: Button,
  check: CheckBox,
  tab: TabBar,
  input: TextInput,
  list: List,
  circle: Circle,
};

function createNode(desc: NodeDesc): UINode {
  return desc.view ? createView(pathOfRegisteredName(desc.view)) : new kinds[desc.kind]();
}

/** Nodes of one scene by their ids, fields and names, for its timelines. */
type Nodes = Map<number | string, UINode>;
type Fields = Record<string, unknown>;

function buildScene(root: UINode, desc: SceneDesc, owner: UINode): void {
  const nodes = buildNodes(root, desc, owner);
  for (const timeline of desc.animations ?? []) {
    (owner as unknown as Fields)[timeline.name] = new Timeline(timeline, (id) => nodes.get(id));
  }
}

function buildNodes(root: UINode, desc: SceneDesc, owner: UINode): Nodes {
  const nodes: Nodes = new Map();
  describe(root, desc, owner, nodes);
  return nodes;
}

/** All other properties are called the same in the description and in the node. */
const handled = new Set(['kind', 'var', 'view', 'mask', 'children', 'animations', 'cell', 'textKey']);
const ofLabel = new Set([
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

function describe(node: UINode, desc: NodeDesc, owner: UINode, nodes: Nodes): void {
  // first, as a list measures a cell when it gets its size
  if (desc.cell && node instanceof List) node.createCell = cellMaker(desc.cell);
  takeOver(node, desc);
  if (desc.textKey) bindText(node as UINode & { text: string }, desc.textKey);
  for (const key of [desc.name, desc.var, desc.id]) if (key !== undefined) nodes.set(key, node);
  for (const childDesc of desc.children ?? []) {
    const child = createNode(childDesc);
    node.addChild(child);
    describe(child, childDesc, owner, nodes);
    if (childDesc.mask) node.mask = child;
    if (childDesc.var) (owner as unknown as Fields)[childDesc.var] = child;
  }
}

/** Gives a node the properties of its description; those of the letters go to its label. */
function takeOver(node: UINode, desc: NodeDesc): void {
  const hasLabel = node instanceof Button || node instanceof TextInput;
  for (const key in desc) {
    const value = desc[key as keyof NodeDesc];
    if (value === undefined || handled.has(key)) continue;
    const target = hasLabel && ofLabel.has(key) ? node.label : node;
    (target as unknown as Fields)[key] = value;
  }
}

/** A cell's named parts are the cell's own fields. */
function cellMaker(desc: NodeDesc): () => UINode {
  return () => {
    const cell = createNode(desc);
    buildScene(cell, desc, cell);
    return cell;
  };
}
