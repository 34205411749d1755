/** Writes down the type of each scene's view, so that a misspelt field does not compile. */
import type { NodeDesc, SceneDesc } from '../../src/engine/ui/description';
import type { Scenes } from './kit';

const classOf: Record<NodeDesc['kind'], string> = {
  view: 'View',
  dialog: 'View',
  scene: 'View',
  box: 'Box',
  hbox: 'HBox',
  vbox: 'VBox',
  columns: 'Columns',
  fitted: 'FittedBox',
  panel: 'Panel',
  image: 'ImageNode',
  sprite: 'ImageNode',
  label: 'Label',
  html: 'HtmlLabel',
  button: 'Button',
  check: 'CheckBox',
  tab: 'TabBar',
  input: 'TextInput',
  list: 'List',
  circle: 'Circle',
};

const viewOf = (name: string) => `ViewMap['${name.slice('ui.'.length, -'UI'.length).replace('.', '/')}']`;

function typeOf({ kind, view, cell }: NodeDesc): string {
  if (view) return viewOf(view);
  return kind === 'list' && cell?.view ? `ui.List<${viewOf(cell.view)}>` : `ui.${classOf[kind]}`;
}

/** A list's cells are views of their own, so the fields of a cell are not the list's. */
function* fieldsOf(node: NodeDesc): Generator<string> {
  for (const child of node.children ?? []) {
    if (child.var) yield `${child.var}: ${typeOf(child)}`;
    yield* fieldsOf(child);
  }
}

const viewType = (scene: SceneDesc) =>
  [...fieldsOf(scene), ...(scene.animations ?? []).map(({ name }) => `${name}: ui.Timeline`)].join('; ');

export const viewTypes = (scenes: Scenes) => `import type * as ui from '../../../src/engine/ui';
declare module '../../../src/engine/ui/view-map' {
  interface ViewMap {
${Object.entries(scenes)
  .map(([path, scene]) => `    '${path}': ui.View & { ${viewType(scene)} };`)
  .join('\n')}
  }
}
`;
