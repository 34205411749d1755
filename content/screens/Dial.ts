/*
 * Lays out the wheel of fortune, the popup listing its prizes by tier, and the prize tile that
 * both use. Positions on the wheel come from one helper that turns an angle and a radius into a
 * point, so lamps and prizes keep to true circles. The buttons under the wheel are gathered in one
 * array and spread into the same fitted box, so they scale along with it. Two timelines move the
 * screen: one brings the wheel in with a swing, the other makes the two sets of lamps blink by
 * turns.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  adIcon,
  box,
  button,
  caption,
  closeButton,
  embed,
  fitted,
  friend,
  fullScreen,
  html,
  image,
  label,
  list,
  middle,
  type Props,
  paint,
  part,
  popIn,
  popup,
  redPoint,
  scenes,
  tabs,
  timeline,
  titleRibbon,
  track,
  whole,
} from './kit';

/**
 * Side of the square that holds the wheel; its centre is 340, 340. As y grows downwards, the
 * cosine is subtracted: `around(0, 308)` gives 340, 32 at the top, `around(90, 308)` gives 648,
 * 340 at the right.
 */
const wheel = 680;
/**
 * Smaller than RewardItem itself, which is 136 by 184 with the name below. A square centres the
 * prize's picture on its spot, since the background's middle is at 8 + 60 = 68, half of 136.
 */
const cell = { width: 136, height: 136 };

/** `turn` degrees clockwise from the top of the wheel. */
const around = (turn: number, radius: number) => ({
  x: wheel / 2 + Math.sin((turn * Math.PI) / 180) * radius,
  y: wheel / 2 - Math.cos((turn * Math.PI) / 180) * radius,
});

/**
 * Nine lamps 40 degrees apart. Called with 0 and with 20, the two sets interlock into a ring of
 * eighteen, 20 degrees apart. The `name` is what the blinking timeline looks for.
 */
const lamps = (name: string, first: number): NodeDesc =>
  box(
    { name, width: wheel, height: wheel, touch: 'off' },
    ...Array.from({ length: 9 }, (_, i) => around(first + i * 40, 308)).map(({ x, y }) =>
      image('Dial/lamp.png', { x: x - 17, y: y - 21, width: 34, height: 34 }),
    ),
  );

/** Three ways to spin share a place; one of them shows at a time. */
const spin = (name: string, colour: 'green' | 'yellow', ...children: NodeDesc[]) =>
  button(colour, { var: name, centerX: 0, y: 930, width: 400, height: 120 }, ...children);
/**
 * `props` comes last, so a button can make room for its own extras: the ticket button shrinks the
 * words to 44 and lifts them with `bottom: 52`, which frees the strip for the count at 64.
 */
const go = (props: Props = {}) => caption({ textKey: 'Dial_go', size: 48, ...props });

/**
 * Contents of the three tabs, in tier order. The second line is 500 wide but starts at -150, so
 * its middle is 100, the middle of a 200 wide tab. Two steps of 206 and a last tab of 200 fill the
 * bar's 612.
 */
const tiers = [1, 2, 3].map((tier) => [
  caption({ textKey: `Dial_tier_${tier}`, top: 10, bottom: 42, size: 32 }),
  html('', { var: `selectText_${tier}`, x: -150, y: 54, width: 500, height: 32, size: 23, touch: 'off' }),
]);

/**
 * Placed by its middle, so that the rotation in 'ani1' turns it about the hub rather than a
 * corner. Lamps, prizes and pointer are its children and swing with it.
 */
const wheelBox = box(
  {
    name: 'wheel',
    ...middle,
    x: 375,
    y: 474,
    width: wheel,
    height: wheel,
    touch: 'through',
  },
  image('Dial/wheel.png', { ...whole, touch: 'off' }),
  lamps('even', 0),
  lamps('odd', 20),
  ...[1, 2, 3, 4, 5, 6].map((place) => {
    // Place 1 is at the top and the rest follow clockwise by 60 degrees. Place 1 has its centre at
    // 340, 136, so its corner is 272, 68; place 2 has its centre near 517, 238.
    const { x, y } = around((place - 1) * 60, 204);
    return embed('Dial/RewardItem', {
      var: `reward_${place}`,
      x: x - cell.width / 2,
      y: y - cell.height / 2,
      ...cell,
    });
  }),
  image('Dial/pointer.png', {
    var: 'arrows',
    ...middle,
    x: wheel / 2,
    y: wheel / 2,
    width: 180,
    height: 300,
    touch: 'off',
  }),
  image('Dial/hub.png', { centerX: 0, centerY: 0, width: 140, height: 140, touch: 'off' }),
);

/**
 * The jackpot and select buttons stand on the same spot, as do the three ways to spin; if two are
 * visible at once, the later one in this array covers the earlier.
 */
const ways = [
  button(
    'blue',
    { var: 'btn_reset', x: 28, y: 822, width: 336, height: 96 },
    adIcon({ x: 20, centerY: -5, width: 50, height: 50 }),
    caption({ textKey: 'Dial_reset', left: 76, right: 14, top: 6, bottom: 44, size: 28 }),
    label('00:00:00', {
      var: 'timeCD_txt',
      left: 76,
      right: 14,
      top: 44,
      height: 36,
      size: 28,
      color: paint.gold,
    }),
  ),
  ...(
    [
      ['btn_jackpot', 'Dial_jackpot'],
      ['btn_select', 'Dial_select'],
    ] as const
  ).map(([name, textKey]) =>
    button(
      'violet',
      { var: name, x: 386, y: 822, width: 336, height: 96 },
      image('Dial/list.png', { x: 24, centerY: -5, width: 56, height: 56, touch: 'off' }),
      caption({ textKey, left: 84 }),
    ),
  ),
  spin('btn_free', 'green', caption({ textKey: 'Dial_free', size: 46 }), redPoint('red')),
  spin('btn_ad', 'yellow', adIcon({ x: 34, centerY: -6, width: 60, height: 60 }), go({ left: 100 })),
  spin(
    'btn_ticket',
    'yellow',
    image('Texture/ItemIcon/20001.png', { x: 24, centerY: -6, width: 84, height: 84, touch: 'off' }),
    go({ left: 112, top: 8, bottom: 52, size: 44 }),
    label('', { var: 'text_tickCount', left: 112, right: 18, top: 64, height: 36, size: 24 }),
  ),
];

/**
 * The tracks find their nodes by name, so 'wheel', 'even' and 'odd' must match the boxes above. In
 * 'ani2' the lamps swap brightness between 380 and 400 and swap back by 800; the last values equal
 * the first, so a repeat shows no jump. In RewardItem the marks for locked, taken and selected
 * start hidden and follow the icon, so that they lie over it once shown.
 */
export default scenes('Dial', {
  Dial: fullScreen(
    {
      animations: [
        timeline(
          'ani1',
          ...popIn('wheel'),
          track('wheel', 'rotation', [0, -50], [420, 6, 'quadOut'], [600, 0, 'sineInOut']),
        ),
        timeline(
          'ani2',
          track('even', 'alpha', [0, 1], [380, 1], [400, 0.15], [780, 0.15], [800, 1]),
          track('odd', 'alpha', [0, 0.15], [380, 0.15], [400, 1], [780, 1], [800, 0.15]),
        ),
      ],
    },
    box(
      { left: 0, right: 0, top: 96, bottom: 0, touch: 'through' },
      fitted(
        { centerX: 0, centerY: -24, width: 750, height: 1060, touch: 'through' },
        friend('cheer', 210, { x: 270, y: 0 }),
        wheelBox,
        ...ways,
      ),
    ),
    titleRibbon({ textKey: 'Dial_title' }, { y: 0, width: 460 }, '_yellow'),
    closeButton('btn_close', { right: 16, top: 12 }),
  ),

  Jackpot: popup(
    {
      kind: 'dialog',
      width: 690,
      height: 980,
      paper: 'violet',
      title: { textKey: 'Dial_jackpot' },
      close: 'btn_close',
      ribbon: '_yellow',
    },
    tabs(
      { var: 'tab', x: 39, y: 86, width: 612, height: 96 },
      { skin: 'Dial/tab_off.png', width: 200, step: 206 },
      tiers,
    ),
    image('Texture/well_dark.png', { x: 30, y: 180, width: 630, height: 730 }),
    list(
      'list',
      { ...embed('Dial/RewardItem'), width: 136, height: 184 },
      {
        x: 47,
        y: 200,
        width: 600,
        height: 696,
        columns: 4,
        spaceX: 17,
        spaceY: 8,
      },
    ),
  ),

  RewardItem: part(
    { width: 136, height: 184, touch: 'through' },
    image('Dial/empty.png', { var: 'btn', x: 3, y: 3, width: 130, height: 130 }),
    box(
      { var: 'box', x: 0, y: 0, width: 136, height: 184, touch: 'off' },
      image('Texture/glow.png', { var: 'light', x: -32, y: -32, width: 200, height: 200, visible: false }),
      image('Texture/ItemIcon/bg1.png', { var: 'bg', x: 8, y: 8, width: 120, height: 120 }),
      image('Texture/ItemIcon/888.png', { var: 'icon', x: 20, y: 16, width: 96, height: 96 }),
      image('Texture/ItemIcon/fragIcon.png', {
        var: 'image_fragment',
        x: 4,
        y: 2,
        width: 42,
        height: 42,
        visible: false,
      }),
      image('Dial/shade.png', { var: 'image_mask', x: 8, y: 8, width: 120, height: 117, visible: false }),
      image('Texture/lock.png', { var: 'Lock', x: 42, y: 36, width: 52, height: 52, visible: false }),
      image('Texture/done.png', { var: 'haveGot', x: 38, y: 34, width: 60, height: 60, visible: false }),
      image('Texture/done.png', { var: 'selected', x: 90, y: -4, width: 48, height: 48, visible: false }),
      label('', { var: 'text_count', x: 0, y: 92, width: 126, height: 38, size: 30, align: 'right' }),
      label('', { var: 'text_name', x: 0, y: 129, width: 136, height: 55, size: 23, wrap: true }),
    ),
  ),
});
