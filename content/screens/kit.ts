/**
 * The pieces of which every screen is made. A screen is a description in `<Folder>.ts`:
 *
 *   export default scenes('BuyCurrency', {
 *     BuyCoin: popup({ width: 620, height: 560, title: { textKey: 'BuyCoin_title' }, close: 'close_btn' },
 *       image('Texture/coin.png', { var: 'Icon', centerX: 0, y: 140 }),
 *       button('green', { var: 'ad_Btn', centerX: 0, bottom: 44, width: 280 }, adIcon({ x: 24, centerY: -4 }), caption({ textKey: 'Reward_get' })),
 *     ),
 *   });
 *
 * - Lengths are stage pixels; the stage is 750 wide and usually 1334 high, but anything from 1060 to 1930. Full screens
 *   hold to all edges; what can't be stretched is `fitted`.
 * - `var` makes a node a field of the view: the build writes the type of each, so code that misses one doesn't compile.
 * - A text that no controller writes is named by its key alone, its `textKey`: it stands in `tables/texts`.
 * - A touch target is 88 pixels high at least. A label keeps inside its box: give it width and height.
 * - Timelines name their nodes by `var` or `name`.
 */
import type { NodeDesc, SceneDesc, TimelineDesc } from '../../src/engine/ui/description';
import type { Mood } from '../ui/art/moods';
import { type Colour, ink } from '../ui/colours';
import { townPlace } from '../ui/loading-places';

export * from './timelines';

export type Props = Partial<NodeDesc>;
export type Scenes = Record<string, SceneDesc>;

/** Colours of texts. */
export const paint = {
  white: '#ffffff',
  gold: '#ffe566',
  /** On cream paper. */
  paper: '#5a3a6a',
  quiet: '#7c5a84',
  good: '#126324',
  bad: '#c42f30',
  ink,
} as const;

/** Fills its parent. */
export const whole = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/** A view that covers the stage. */
export const wholeStage = { width: 750, height: 1334, ...whole } as const;
/** Is placed, turned and scaled by its middle. */
export const middle = { anchorX: 0.5, anchorY: 0.5 } as const;

const node =
  (kind: NodeDesc['kind']) =>
  (props: Props = {}, ...children: NodeDesc[]): NodeDesc => ({
    kind,
    ...props,
    ...(children.length > 0 && { children }),
  });

export const box = node('box');
/** Children side by side, `space` apart. */
export const row = node('hbox');
/** Children below each other, `space` apart. */
export const column = node('vbox');
/** Children below each other, `stepY` apart, in as many columns as the height asks for. */
export const columns = node('columns');
/** Keeps inside its parent, smaller where that is too low. */
export const fitted = node('fitted');
/** A box that scrolls. */
export const panel = node('panel');

export const image = (skin: string, props: Props = {}, ...children: NodeDesc[]): NodeDesc =>
  node('image')({ skin, ...props }, ...children);

/** `label('', { var: 'name' })` for what the code writes, `label({ textKey: 'Reward_get' })` for what it doesn't. */
type Says = [text: string, props?: Props] | [props: Props & { textKey: string }];
const propsOf = ([first, more]: Says): Props =>
  typeof first === 'string' ? { text: first, ...more } : first;

/** White text with the dark outline: titles, buttons, counters. */
export const label = (...says: Says): NodeDesc => {
  const props = propsOf(says);
  const size = props.size ?? 28;
  return {
    kind: 'label',
    font: 'TitleFont',
    color: paint.white,
    stroke: Math.round(size * 0.2),
    strokeColor: ink,
    align: 'center',
    valign: 'middle',
    ...props,
    size,
  };
};

/** Dark text without outline, to read on cream paper. */
export const words = (...says: Says): NodeDesc =>
  label('', { color: paint.paper, stroke: 0, size: 26, align: 'left', ...propsOf(says) });

/** For words whose colour the code chooses, often a dark one: a light line around them. */
export const lightLine = { stroke: 6, strokeColor: '#fff8ec' } as const;

/** For whom a thing is made, on a tag at the corner of its picture. */
export const careerTag = (props: Props): NodeDesc =>
  label('', {
    var: 'career_txt',
    size: 23,
    align: 'left',
    stroke: 0,
    touch: 'off',
    ...props,
  });

/** Text with coloured parts. */
export const html = (...says: Says): NodeDesc => ({ ...label(...says), kind: 'html' });

/** The words on a button. */
export const caption = (...says: Says): NodeDesc =>
  label('', { left: 18, right: 18, top: 8, bottom: 16, size: 34, ...propsOf(says) });

export const button = (colour: Colour, props: Props = {}, ...children: NodeDesc[]): NodeDesc =>
  node('button')({ skin: `Texture/btn_${colour}.png`, width: 240, height: 92, ...props }, ...children);

/** A button that is a picture of its own. */
export const pictureButton = (skin: string, props: Props = {}, ...children: NodeDesc[]): NodeDesc =>
  button('green', { width: undefined, height: undefined, ...props, skin }, ...children);

/** What the player has of a money. All of it answers, as its plus alone is hard to hit. */
export const counter = (text: string, icon: string, plus: string, place: Props, sign?: string): NodeDesc =>
  image(
    'Texture/badge.png',
    { height: 52, ...place },
    // its middle stays where it is when something flies into it
    image(`Texture/${icon}.png`, { var: sign, ...middle, x: 16, y: 26, width: 60, height: 60 }),
    label('0', { var: text, left: 46, right: 48, top: 4, bottom: 4, size: 28 }),
    box(
      { var: plus, left: -14, right: -18, top: -18, bottom: -18, touch: 'on' },
      image('Texture/btn_plus.png', { right: 4, centerY: 0, width: 60, height: 60 }),
    ),
  );

/** The video sign on a button whose reward follows an ad; it turns into a ticket when the player has one. */
export const adIcon = (props: Props = {}): NodeDesc =>
  image('Texture/video.png', { name: 'adNormal', width: 48, height: 48, ...props });

/** The same where the code knows video and ticket by their fields. */
export const adOrTicket = (place: Props): NodeDesc[] => [
  adIcon({ var: 'adNormal', ...place }),
  image('Texture/ItemIcon/20008_1.png', { name: 'adSpecial', var: 'adSpecial', ...place, visible: false }),
];

/** What it gives follows a video, whose sign stands close before the words. */
export const videoButton = (props: Props & { width: number }, says: Title): NodeDesc => {
  const { width, height = 112 } = props;
  const [x, size] = [width * 0.16, height / 2];
  return button(
    'yellow',
    { height, ...props },
    adIcon({ x, centerY: -6, width: size, height: size }),
    caption('', { left: x + size + 6, right: width * 0.1, size: 42, ...says }),
  );
};

export const closeButton = (name: string, props: Props = {}): NodeDesc =>
  pictureButton('Texture/btn_close.png', { var: name, width: 88, height: 88, ...props });

export const redPoint = (name: string, props: Props = {}): NodeDesc =>
  image('Texture/red_point.png', {
    var: name,
    right: -6,
    top: -6,
    width: 32,
    height: 32,
    touch: 'off',
    ...props,
  });

/** Another scene as a part of this one, as 'Lobby/SlotItem'. */
export const embed = (scene: string, props: Props = {}): NodeDesc => ({
  kind: 'view',
  view: registeredName(scene),
  ...props,
});

export const list = (name: string, cell: string | NodeDesc, props: Props = {}): NodeDesc => ({
  kind: 'list',
  var: name,
  cell: typeof cell === 'string' ? { ...embed(cell), name: 'render' } : { name: 'render', ...cell },
  ...props,
});

/** Tabs side by side; `insides` is what stands on each of them. */
export const tabs = (
  bar: Props & { height: number },
  tab: { skin: string; width: number; step: number },
  insides: NodeDesc[][],
): NodeDesc => ({
  kind: 'tab',
  ...bar,
  children: insides.map((children, i) => ({
    kind: 'check',
    skin: tab.skin,
    x: i * tab.step,
    width: tab.width,
    height: bar.height,
    children,
  })),
});

export type Title = Props & ({ text: string } | { textKey: string });

export const titleRibbon = (
  title: Title,
  props: Props = {},
  colour: '' | '_yellow' | '_red' = '',
): NodeDesc =>
  image(
    `Texture/ribbon${colour}.png`,
    { width: 420, height: 112, centerX: 0, touch: 'off', ...props },
    label('', { left: 70, right: 70, top: 10, height: 70, size: 42, ...title }),
  );

/** A title that jumps in on its own middle, as the node "title". */
export const jumpingTitle = (
  y: number,
  width: number,
  title: Title,
  colour?: Parameters<typeof titleRibbon>[2],
): NodeDesc =>
  box(
    { name: 'title', ...middle, x: 375, y, width, height: 112, touch: 'off' },
    titleRibbon(title, { width }, colour),
  );

/** The fill of a bar, whose inside is `place`: the code slides it there under a mask, from `x` on. */
export const slidingFill = (
  name: string,
  colour: Colour,
  place: Props & { width: number; height: number },
  x?: number,
): NodeDesc => {
  const size = { width: place.width, height: place.height };
  return box(
    place,
    image('Texture/white.png', { mask: true, ...size }),
    image(`Texture/bar_fill_${colour}.png`, { var: name, x, ...size }),
  );
};

/**
 * A screen that covers the stage. What must keep clear of notch and banner stands in `adapter`. Nothing is drawn behind
 * it, unless `opaque` says so.
 */
export const fullScreen = (
  {
    back = 'Texture/bg1.png',
    opaque = true,
    behind = [] as NodeDesc[],
    animations = [] as TimelineDesc[],
  } = {},
  ...children: NodeDesc[]
): SceneDesc => ({
  kind: 'view',
  ...wholeStage,
  children: [
    ...(back ? [image(back, { ...whole, touch: 'on', opaque })] : []),
    ...behind,
    box({ var: 'adapter', ...whole, touch: 'through' }, ...children),
  ],
  ...(animations.length > 0 && { animations }),
});

/** The content of a full screen, as high as the usual stage leaves room for. Taller ones keep it in their middle. */
export const usualStage = (...children: NodeDesc[]): NodeDesc =>
  fitted({ centerX: 0, centerY: 0, width: 750, height: 1174, touch: 'through' }, ...children);

export interface PopupLook {
  width: number;
  height: number;
  title?: Title;
  /** Field of the close button, if the window has one. */
  close?: string;
  kind?: 'view' | 'dialog';
  paper?: 'cream' | 'violet' | 'dark';
  animations?: TimelineDesc[];
  /** Field name of the window's box. */
  var?: string;
  /** What stands behind the window's sheet, as a hero who looks over its edge. */
  behind?: NodeDesc[];
  ribbon?: '' | '_yellow' | '_red';
}

/** A window in the middle of its parent. */
export const windowBox = (look: PopupLook, ...children: NodeDesc[]): NodeDesc => {
  const { width, height, behind = [] } = look;
  const place = { centerX: 0, centerY: 0, width, height };
  return fitted(
    { ...place, reach: reachOf([...behind, ...children]), touch: 'through' },
    box(
      { ...place, name: 'window', var: look.var },
      ...behind,
      image(`Texture/panel_${look.paper ?? 'cream'}.png`, { ...whole, touch: 'on' }),
      ...children,
      ...(look.title ? [titleRibbon(look.title, { y: ribbonTop }, look.ribbon)] : []),
      ...(look.close ? [closeButton(look.close, { right: -22, top: -26 })] : []),
    ),
  );
};

/** A window's ribbon lies over its upper edge. */
const ribbonTop = -44;

/** How far ribbons and heads stand out over a window's upper edge, and keys over its lower one. */
const reachOf = (parts: NodeDesc[]) =>
  [
    24 - Math.min(ribbonTop, ...parts.map(topOf)),
    12 - Math.min(-12, ...parts.map(({ bottom = 0, visible }) => (visible === false ? 0 : bottom))),
  ] as const;

/** Only light may be cut off. */
const topOf = ({ skin = '', y = 0, children = [] }: NodeDesc): number =>
  /rays|beams|glow/.test(skin) ? 0 : y + Math.min(0, ...children.map(topOf));

/** A window in the middle of a darkened stage. */
export const popup = (look: PopupLook, ...children: NodeDesc[]): SceneDesc => ({
  kind: look.kind ?? 'view',
  ...wholeStage,
  children: [image('Texture/dark.png', { ...whole, touch: 'on' }), windowBox(look, ...children)],
  ...(look.animations && { animations: look.animations }),
});

/** The haunted town under the moon, as in the loading screen. */
export const town = (props: Props = {}): NodeDesc =>
  image('Loading/loading.png', { left: 0, ...townPlace, ...props });

/** A hero or ghost from head to foot, as 'GhostMini'. */
export const figure = (name: string, size: number, props: Props = {}): NodeDesc =>
  image(`Texture/Poster/${name}.png`, { width: size, height: size, touch: 'off', ...props });

/** The little ghost from head to foot; he feels with the player. */
export const friend = (mood: Mood, size: number, props: Props = {}): NodeDesc =>
  image(`Texture/Mood/${mood}.png`, { width: size, height: size, touch: 'off', ...props });

/** Light behind a prize; its middle is at x, y. */
const shine = (skin: string, size: number, x: number, y: number, props: Props): NodeDesc =>
  image(skin, { ...middle, x, y, width: size, height: size, touch: 'off', ...props });

/** It stands still or turns slowly. */
export const rays = (size: number, x: number, y: number, props: Props = {}): NodeDesc =>
  shine('Texture/rays.png', size, x, y, props);

/** The code turns them once in two seconds. Twelve hard rays would flicker then. */
export const beams = (name: string, size: number, x: number, y: number, props: Props = {}): NodeDesc =>
  shine('Texture/beams.png', size, x, y, { var: name, ...props });

/** The front of a stall, behind which its goods end. It fills the space that is kept for the banner. */
export const stallCounter: NodeDesc = image(
  'Texture/counter.png',
  { left: 0, right: 0, bottom: -190, height: 200, touch: 'on' },
  ...[-2, -1, 0, 1, 2].map((place) =>
    image('Texture/carving.png', { centerX: place * 150, top: 48, width: 50, height: 50, touch: 'off' }),
  ),
);

/** What stands before a shop's goods: the counter, the striped roof with its title, and the little ghost who sells. */
export const stallFront = (title: Title, fields: { currency: string; close: string }): NodeDesc[] => [
  stallCounter,
  image('Texture/decorate_2.png', { left: 0, right: 0, y: 100, height: 150, touch: 'off' }),
  friend('wave', 120, { x: 604, y: 94 }),
  titleRibbon(title, { y: 104, width: 430 }, '_yellow'),
  embed('common/CurrencyView', { var: fields.currency, x: 8, y: 4 }),
  closeButton(fields.close, { right: 16, top: 4 }),
];

/** A list cell or an embedded part: a view of its own size. */
export const part = (props: Props, ...children: NodeDesc[]): SceneDesc => ({
  kind: 'view',
  ...props,
  children,
});

/** The frame of an item with its picture, sized by the cell; the fields' names differ from screen to screen. */
export const itemFrame = (
  size: number,
  names: { frame: string; icon: string },
  props: Props = {},
  ...children: NodeDesc[]
): NodeDesc =>
  box(
    { width: size, height: size, ...props },
    image('Texture/ItemIcon/bg1.png', { var: names.frame, ...whole }),
    image('Texture/ItemIcon/10001.png', {
      var: names.icon,
      centerX: 0,
      centerY: -3,
      width: size * 0.8,
      height: size * 0.8,
      touch: 'off',
    }),
    ...children,
  );

/** A line of a list of attributes: the attribute ("text") and what it has gained ("gain"). */
export const attributeRow = (width: number): NodeDesc =>
  box(
    { width, height: 38, touch: 'off' },
    label('', {
      name: 'text',
      x: 0,
      y: 0,
      width: width * 0.7,
      height: 38,
      size: 24,
      align: 'left',
    }),
    label('', {
      name: 'gain',
      x: width * 0.7,
      y: 0,
      width: width * 0.3,
      height: 38,
      size: 23,
      align: 'left',
      color: '#9cf25e',
    }),
  );

/** A line of a list that holds one text ("text"). */
export const textRow = (width: number, height: number, props: Props = {}): NodeDesc =>
  box(
    { width, height, touch: 'off' },
    label('', { name: 'text', ...whole, size: 24, align: 'left', ...props }),
  );

const cover = { left: 0, right: 0, top: 0, bottom: 6, touch: 'off' } as const;

/** Lies over a gift that cannot be reached yet; it can still be seen. */
export const closedCover = (name: string): NodeDesc =>
  image('Texture/shade.png', { var: name, ...cover, alpha: 0.66 });

/** Lies over a gift that has been taken. */
export const takenCover = (name: string): NodeDesc =>
  box(
    { var: name, ...cover },
    image('Texture/shade.png', { ...whole, alpha: 0.8 }),
    image('Texture/done.png', { centerX: 0, centerY: 0, width: 88, height: 88 }),
  );

/** Puts the scenes of one folder under their paths. */
export const scenes = (folder: string, all: Scenes): Scenes =>
  Object.fromEntries(
    Object.entries(all).map(([name, scene]) => [folder ? `${folder}/${name}` : name, scene]),
  );

/** 'Lobby/SlotItem' → 'ui.Lobby.SlotItemUI'. */
export const registeredName = (scene: string) => `ui.${scene.replace('/', '.')}UI`;
