/** One node of a screen as the scene map ("ui.json") and the prefab files hold it. Lengths are stage pixels. */
export interface NodeDesc {
  kind:
    | 'view'
    | 'dialog'
    | 'scene'
    | 'box'
    | 'hbox'
    | 'vbox'
    | 'columns'
    | 'fitted'
    | 'panel'
    | 'image'
    | 'sprite'
    | 'label'
    | 'html'
    | 'button'
    | 'check'
    | 'tab'
    | 'input'
    | 'list'
    | 'circle';
  /** Found by searches; several nodes of a screen may share it. */
  name?: string;
  /** Becomes a field of the view. */
  var?: string;
  /** Registered name of another scene, as 'ui.Battle.TaskItemUI': the node is that view. */
  view?: string;
  /** Unique in its scene; timelines address the node by it. */
  id?: number;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  /** Distances to the parent's edges, kept when the parent's size changes. */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Distance of the two centres. */
  centerX?: number;
  centerY?: number;
  anchorX?: number;
  anchorY?: number;
  scaleX?: number;
  scaleY?: number;
  /** Degrees, clockwise. */
  rotation?: number;
  alpha?: number;
  zOrder?: number;
  visible?: boolean;
  gray?: boolean;
  /** 'on' keeps touches from what lies beneath; 'through' leaves them to the children; 'off' also shuts the children. */
  touch?: Touchable;
  /** Shows its parent only where this node is. */
  mask?: boolean;
  skin?: string;
  /** The picture hides all that lies beneath: nothing of that is drawn then. */
  opaque?: boolean;
  /** Borders of a stretched picture that keep their size: top, right, bottom, left. */
  slice?: Slice;
  color?: string;
  text?: string;
  /** Language key of a text that nobody sets; `text` shows where the language table has no such key. */
  textKey?: string;
  font?: string;
  size?: number;
  /** Extra distance between lines. */
  leading?: number;
  stroke?: number;
  strokeColor?: string;
  /** Colour of a tag behind a label's letters. */
  tag?: string;
  align?: 'left' | 'center' | 'right';
  valign?: 'top' | 'middle' | 'bottom';
  bold?: boolean;
  italic?: boolean;
  wrap?: boolean;
  /** Gap between the children of a row or column. */
  space?: number;
  /** From one of several columns to the next, and from child to child in them. */
  stepX?: number;
  stepY?: number;
  /** How far the parts of a fitted box stand out over its upper and its lower edge. */
  reach?: readonly [above: number, below: number];
  /** How many times as large a fitted group becomes at most; 1 if it isn't said. */
  largest?: number;
  cell?: NodeDesc;
  columns?: number;
  spaceX?: number;
  spaceY?: number;
  opensWhole?: boolean;
  direction?: 'vertical' | 'horizontal';
  prompt?: string;
  maxChars?: number;
  radius?: number;
  children?: NodeDesc[];
}

export type Touchable = 'on' | 'off' | 'through';
export type Slice = readonly [top: number, right: number, bottom: number, left: number];

export interface SceneDesc extends NodeDesc {
  animations?: TimelineDesc[];
}

/** A named animation of a view's nodes. */
export interface TimelineDesc {
  name: string;
  tracks: TrackDesc[];
}

export interface TrackDesc {
  /** The node's id. */
  node: number | string;
  prop: 'x' | 'y' | 'alpha' | 'scaleX' | 'scaleY' | 'rotation' | 'visible';
  keys: KeyDesc[];
}

export interface KeyDesc {
  /** Milliseconds from the start. */
  t: number;
  v: number;
  /** How the value comes here from the key before, as 'quadOut'; evenly if absent, 'step' jumps. */
  ease?: string;
}
