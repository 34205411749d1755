/*
 * Describes the lobby: the hero with entries to other screens on both sides, the board on which
 * weapons are merged, the tools to buy and discard them, and the ways into battles. The large
 * pieces are built as constants first and then put together in LobbyView, where their order
 * decides what lies over what. Upper pieces are measured from the top and lower ones from the
 * bottom, so a taller stage gives its extra room to the hero and the entries. Slots and the merge
 * effect are scenes of their own that the board embeds.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  box,
  button,
  caption,
  columns,
  counter,
  embed,
  fitted,
  fullScreen,
  image,
  label,
  middle,
  type Props,
  paint,
  part,
  pictureButton,
  popIn,
  pulse,
  redPoint,
  row,
  scenes,
  shake,
  slidingFill,
  timeline,
  track,
  whole,
} from './kit';

/**
 * Half of this, (84, 62), is written out as the centre of the icon in SlotItem, so a new size has
 * to be carried over there by hand.
 */
const slotSize = { width: 168, height: 124 };
/** From the left edge of one slot to the next, and from row to row. */
const step = { x: 174, y: 128 };

/** Of the pictures beside the hero, and from one to the next. */
const entrySize = 84;
/**
 * Leaves 11 between two pictures. The word hangs 12 below its picture and so reaches 1 into the
 * next entry, which is why a red dot starts lower than the picture's edge.
 */
const entryStep = 95;
/**
 * Wider than the picture by 14 on each side, to give the word some room. Its width is also the
 * step from one column of entries to the next.
 */
const entryCell = { width: 112, height: entrySize };

/** A way into another screen: its picture with a word below it. */
const entry = (name: string, picture: string, textKey: string, ...more: NodeDesc[]) =>
  pictureButton(
    `Lobby/${picture}.png`,
    { var: name, centerX: 0, width: entrySize, height: entrySize },
    ...more,
    label({ textKey, size: 23, left: -20, right: -20, bottom: -12, height: 30 }),
  );

/** The red dot of an entry, clear of the word that stands above. */
const call = (name: string, props: Props = {}) => redPoint(name, { right: -4, top: 11, ...props });

/** Rays that turn behind a button which has something to give. */
const turningLight = (name: string) =>
  image('Texture/beams.png', {
    var: name,
    width: 150,
    height: 150,
    ...middle,
    x: entrySize / 2,
    y: entrySize / 2,
    touch: 'off',
  });

/**
 * The badge with the level comes after the bar and lies over its left end, so the first 42 of the
 * 163 that the fill can cover are beneath it. Between the parts the strip lets touches through,
 * while levelReward takes them over its whole area, red dot and bar included. The counters end at
 * 632 and leave room for the settings button on the right.
 */
const topBar = box(
  { left: 0, right: 0, top: 0, height: 88, touch: 'through' },
  box(
    { var: 'levelReward', x: 8, y: 0, width: 206, height: 88, touch: 'on' },
    image('Texture/bar_back.png', { x: 32, y: 25, width: 174, height: 40 }),
    slidingFill('expBar', 'yellow', { x: 38, y: 31, width: 163, height: 28 }),
    image('Lobby/level.png', { x: 0, centerY: 0, width: 80, height: 80 }),
    label('1', { var: 'lvTxt', x: 10, y: 20, width: 60, height: 44, size: 32 }),
    redPoint('lv_red', { right: -4, top: 6 }),
  ),
  counter('coinTxt', 'coin', 'addCoin', { x: 244, y: 18, width: 184 }, 'coinIcon'),
  counter('diamondTxt', 'gem', 'addDiamond', { x: 468, y: 18, width: 164 }, 'diamondIcon'),
  pictureButton('Lobby/btn_set.png', { var: 'btnSet', right: 10, top: 4, width: 80, height: 80 }),
);

/** An entry with rays behind it; the whole of it can be hidden. */
const litEntry = (light: string, props: Props, ...children: NodeDesc[]) =>
  box(
    { centerX: 0, width: entrySize, height: entrySize, touch: 'through', ...props },
    turningLight(light),
    ...children,
  );

/** The entries of one side, below each other from the top bar down to the board. */
const entries = (props: Props, ...cells: NodeDesc[][]) =>
  columns(
    { top: 0, bottom: 0, touch: 'through', stepY: entryStep, ...props },
    ...cells.map((cell) => box({ ...entryCell, touch: 'through' }, ...cell)),
  );

/**
 * Reaches from just below the top bar, which is 88 high, to the upper edge of the board: that one
 * stands at 270 and is 420 high, hence 690. Move the board and this number has to follow.
 */
const side = { top: 90, bottom: 690, touch: 'through' } as const;

/**
 * The cells hold alternatives in one place. The first has two ways to sign in, one plain and one
 * with rays, under a single red dot that serves both; that dot is measured from the cell and not
 * from the picture, so it needs its own right margin. The second has newbie and suit, each in a
 * box whose var hides picture and rays together. If both alternatives of a cell were visible, the
 * later one would cover the earlier. The badge signTips follows the entries in the row, level with
 * the first cell.
 */
const leftEntries = row(
  { left: 10, ...side },
  entries(
    { stepX: entryCell.width },
    [
      entry('sign', 'btn_sign', 'Lobby_sign'),
      litEntry('sign2_eff', {}, entry('sign2', 'btn_sign', 'Lobby_sign')),
      call('sign_red', { right: 4 }),
    ],
    [
      litEntry('newbie_eff', { var: 'newbieLight' }, entry('newbie', 'xstz', 'Lobby_newbie')),
      litEntry('suit_eff', { var: 'suitLight' }, entry('suit', 'btn_suit', 'Lobby_suit')),
    ],
    [
      entry(
        'weaponSkin',
        'btn_skin',
        'Lobby_skin',
        image('Texture/ItemIcon/10001.png', {
          var: 'WeaponSkinIcon',
          centerX: 0,
          centerY: -6,
          width: 62,
          height: 62,
          touch: 'off',
        }),
      ),
    ],
    [entry('hero', 'btn_hero', 'Lobby_hero')],
  ),
  image(
    'Texture/badge.png',
    { var: 'signTips', y: 22, width: 224, height: 44, touch: 'off' },
    label('', { var: 'signTipsTxt', left: 14, right: 14, top: 2, bottom: 4, size: 23 }),
  ),
);

/**
 * Here stepX is negative, so a further column grows inwards from the right edge, as the positive
 * one does on the left. The badge entryLocked_tip belongs to no cell. Measured on an entry of 84
 * its bottom of -14 puts it from 62 to 98, which covers the word that runs from 66 to 96.
 */
const rightEntries = box(
  { right: 10, width: entryCell.width, ...side },
  entries(
    { stepX: -entryCell.width },
    [entry('shop', 'btn_shop', 'Lobby_shop', call('shop_red', { visible: false }))],
    [litEntry('dial_eff', {}, entry('dial', 'lobby_dial', 'Lobby_dial', call('dial_red')))],
    [entry('task', 'btn_task', 'Lobby_task', call('task_red'))],
    [entry('equip', 'btn_equip', 'Lobby_equip', call('equip_red'))],
  ),
  // hangs on the entry that opens next, in the place of its word
  image(
    'Texture/badge.png',
    { var: 'entryLocked_tip', centerX: 0, bottom: -14, width: 124, height: 36, touch: 'off', visible: false },
    label({ textKey: 'Lobby_entryLocked', left: 8, right: 8, top: 0, bottom: 2, size: 21 }),
  ),
);

/** Ways to offers that open from elsewhere. */
const closedEntries = box(
  { visible: false },
  turningLight('charge_eff'),
  entry('IAPShop', 'btn_charge', 'Lobby_charge'),
  box(
    { var: 'box_firstPack' },
    entry('btn_firstPack', 'btn_firstPack', 'Lobby_firstPack', call('red_firstPack')),
  ),
);

/**
 * Only the hero's picture takes touches; the box around it lets them through. He is 475 high in a
 * place of 396 and stands on its lower edge, so he rises 79 above it before scaling. As the first
 * child of the view he lies under the entries, and where they overlap they win.
 */
const hero = box(
  { left: 0, right: 0, top: 92, bottom: 686, touch: 'through' },
  fitted(
    { centerX: 0, bottom: 0, width: 456, height: 396, largest: 1.4, touch: 'through' },
    image('Lobby/stand.png', { centerX: 0, bottom: -20, width: 420, height: 120, touch: 'off' }),
    // he may reach a little above his place
    image('', { var: 'roleImg', centerX: 0, bottom: 0, width: 475, height: 475, touch: 'on' }),
  ),
);

/** A way into battles that joins the campaign when the tutorial is over. */
const sideWay = (name: string, sign: string, textKey: string, centerX: number, ...more: NodeDesc[]) =>
  button(
    'violet',
    { var: name, centerX, bottom: 0, width: 222, height: 100 },
    image(`Lobby/${sign}.png`, { x: 10, centerY: -6, width: 58, height: 58, touch: 'off' }),
    caption({ textKey, size: 34, left: 68, right: 16, top: 2, bottom: 14, leading: -8, wrap: true }),
    ...more,
  );

/** On the upper edges of these ways stands how near the next chapter and the next rank are. */
const chapterGoal = box(
  { centerX: 0, top: -20, width: 240, height: 42, touch: 'off' },
  image('Texture/bar_back.png', whole),
  slidingFill('chapterBar', 'green', { x: 6, y: 6, width: 228, height: 30 }),
  label('', { var: 'chapterTxt', left: 12, right: 12, top: 2, bottom: 4, size: 24 }),
);
/**
 * Five stars with centres from 20 to 140 fill the width of 160 with 2 to spare at each end,
 * overlapping by 6. They have no names, so they can be told apart only by their order in danStars;
 * add nothing before them.
 */
const rankGoal = box(
  { var: 'danStars', centerX: 0, top: -16, width: 160, height: 34, touch: 'off' },
  ...Array.from({ length: 5 }, (_, i) =>
    image('Texture/star_off.png', { ...middle, x: 20 + i * 30, y: 17, width: 36, height: 36 }),
  ),
);

/** Ways into battles, clear of the messages that rise over the middle of the stage. Above all the campaign invites. */
const ways = box(
  { left: 0, right: 0, bottom: 0, height: 124, touch: 'through' },
  sideWay('btn_pvp', 'cup', 'Lobby_pvp', -255, rankGoal),
  button(
    'yellow',
    { var: 'btn_rebirth', name: 'rebirth', ...middle, centerX: 0, bottom: 0, width: 272, height: 124 },
    image('Lobby/swords.png', { x: 16, centerY: 4, width: 80, height: 80, touch: 'off' }),
    caption({ textKey: 'Lobby_rebirth', size: 48, left: 98, right: 18, top: 26, bottom: 14 }),
    chapterGoal,
  ),
  sideWay('btn_ghost', 'ghost', 'Lobby_ghost', 255),
  // shows beginners where to go on
  box(
    { centerX: 70, bottom: -62, width: 90, height: 90, touch: 'through' },
    image('Texture/hand.png', { var: 'image_guide', width: 90, height: 90, visible: false }),
  ),
);

/**
 * Twelve slots in rows of four, numbered from the top left: Slot_7 is in column 3 of row 1, at x
 * 540 and y 142. The last column ends at 708, leaving 18 on the right as on the left. The panel
 * takes touches, so a finger between two slots doesn't reach what lies behind. MergeEffect comes
 * after the slots to lie over them; it starts hidden and without a place, which must be set before
 * it plays.
 */
const board = box(
  { centerX: 0, bottom: 270, width: 726, height: 420, touch: 'through' },
  image('Texture/panel_violet.png', { ...whole, touch: 'on' }),
  ...Array.from({ length: 12 }, (_, i) =>
    embed('Lobby/SlotItem', {
      var: `Slot_${i}`,
      x: 18 + (i % 4) * step.x,
      y: 14 + Math.floor(i / 4) * step.y,
      ...slotSize,
    }),
  ),
  embed('Lobby/MergeEffect', { var: 'MergeEffect', visible: false, touch: 'off' }),
);

/**
 * Sits across the upper edge of the board, from 664 to 706 where the board ends at 690, and must
 * therefore come after it in the view. The row is centred as a whole, so coin and number stay in
 * the middle when the number gets longer.
 */
const income = image(
  'Texture/badge.png',
  { centerX: 0, bottom: 664, width: 200, height: 42, touch: 'off' },
  row(
    { centerX: 0, y: 3, height: 34, space: 8 },
    image('Texture/coin.png', { width: 34, height: 34 }),
    label('0/s', { var: 'TotalIncome', height: 34, size: 24, color: paint.gold }),
  ),
);

/** Low, so that nobody who means the last row of the board drops a weapon into the bin. */
const tool = (name: string, picture: string, colour: 'blue' | 'pink', props: Props, ...more: NodeDesc[]) =>
  button(
    colour,
    { var: name, width: 132, height: 88, bottom: 0, ...props },
    image(`Lobby/${picture}.png`, {
      name: 'sign',
      centerX: 0,
      centerY: -7,
      width: 66,
      height: 66,
      touch: 'off',
    }),
    ...more,
  );

/** So far above the ways into battles that a quick series of purchases doesn't slip onto them. */
const tools = box(
  { left: 0, right: 0, bottom: 162, height: 96, touch: 'through' },
  tool('shopBtn', 'weapons', 'blue', { x: 18 }),
  button(
    'green',
    { var: 'buyBtn', centerX: 0, bottom: 0, width: 340, height: 96 },
    image('Texture/ItemIcon/10001.png', {
      var: 'buyIcon',
      x: 30,
      centerY: -6,
      width: 82,
      height: 82,
      touch: 'off',
    }),
    image('Texture/coin.png', { x: 128, centerY: -6, width: 46, height: 46, touch: 'off' }),
    label('100', { var: 'price', x: 182, width: 144, top: 8, bottom: 20, size: 40, align: 'left' }),
  ),
  button(
    'yellow',
    { var: 'AdBuyBtn', centerX: 0, bottom: 0, width: 400, height: 96, visible: false },
    image('Texture/video.png', { name: 'adNormal', x: 22, centerY: -6, width: 56, height: 56, touch: 'off' }),
    label({ textKey: 'freeCoin', var: 'text_free', left: 84, right: 146, top: 8, bottom: 20, size: 34 }),
    // what the player can't pay
    image('Texture/badge.png', { right: 16, top: 8, width: 126, height: 74, touch: 'off' }),
    image('Texture/ItemIcon/10001.png', {
      var: 'missingIcon',
      right: 54,
      top: 4,
      width: 50,
      height: 50,
      touch: 'off',
    }),
    label('100', {
      var: 'missingPrice',
      right: 22,
      top: 48,
      width: 114,
      height: 32,
      size: 26,
      color: '#ff9c94',
      touch: 'off',
    }),
  ),
  tool('deleteBtn', 'recycle', 'pink', { right: 18 }),
  image(
    'Texture/toast.png',
    { name: 'delTip', right: 18, bottom: 98, width: 360, height: 56, touch: 'off', alpha: 0 },
    label({
      textKey: 'WeapCompoundDelTips',
      var: 'delTip_txt',
      left: 18,
      right: 18,
      top: 2,
      bottom: 6,
      size: 24,
    }),
  ),
);

/**
 * The box serves as a movable point. Its pictures are centred and have no x or y, so their middles
 * lie on its origin, and moving the box carries icon and rays along together. It is the last child
 * of the view and so lies over everything else there. It starts hidden, and entryAni doesn't
 * change its visibility.
 */
const unlock = box(
  { var: 'entryUnlock_box', x: 375, y: 278, width: 10, height: 10, visible: false, touch: 'off' },
  image('Texture/beams.png', {
    var: 'entryUnlock_light',
    ...middle,
    width: 420,
    height: 420,
  }),
  image('Lobby/lobby_dial.png', {
    var: 'entryUnlock_eff',
    ...middle,
    width: 160,
    height: 160,
  }),
);

/**
 * As high as the distance between the two sheets, 962, so the second begins where the first ends
 * and no gap opens while both move by the same amount.
 */
const motes = (name: string, y: number) =>
  image('Lobby/motes.png', { var: name, x: 0, y, width: 750, height: 962, touch: 'off' });

/**
 * In entryAni the alpha track goes from 1 to 1: it changes nothing to see but keeps the timeline
 * running to 1500. The tip delTip starts at alpha 0 and returns to it, so it needs no hiding. In a
 * slot the money rises until 700 and has faded at 800. In MergeEffect the weapons part to 64 and
 * 176, just their width of 112, and meet again at 260, shortly before the light is full at 280.
 * The light stays on at the end, so the effect has to be hidden afterwards.
 */
export default scenes('Lobby', {
  LobbyView: fullScreen(
    {
      back: 'Texture/lobby.png',
      behind: [motes('particle1', 0), motes('particle2', 962)],
      animations: [
        timeline('ani1', track('delTip', 'alpha', [0, 0], [150, 1], [1800, 1], [2200, 0])),
        timeline('ani2', ...pulse('rebirth', 1.05, 1250, 8)),
        timeline('ani3', ...popIn('rebirth')),
        timeline(
          'entryAni',
          ...popIn('entryUnlock_eff'),
          ...popIn('entryUnlock_light', 120),
          track('entryUnlock_box', 'alpha', [0, 1], [1500, 1]),
        ),
        timeline('fstAni', track('image_guide', 'y', [0, 0], [400, 14, 'sineInOut'], [800, 0, 'sineInOut'])),
      ],
    },
    hero,
    leftEntries,
    rightEntries,
    closedEntries,
    ways,
    board,
    income,
    tools,
    topBar,
    unlock,
  ),

  SlotItem: {
    ...part(
      slotSize,
      image('Lobby/slot.png', { var: 'ground', ...whole, touch: 'off' }),
      image('Lobby/slot_same.png', {
        var: 'bg',
        ...whole,
        touch: 'off',
        visible: false,
      }),
      image('Texture/ItemIcon/10001.png', {
        var: 'Icon',
        ...middle,
        x: 84,
        y: 62,
        width: 112,
        height: 112,
        touch: 'off',
      }),
      image(
        'Texture/plus.png',
        { var: 'plus_bg', centerX: 0, centerY: -6, width: 64, height: 64, touch: 'off', visible: false },
        image('Texture/video.png', { var: 'image_ad', right: -34, bottom: -20, width: 44, height: 44 }),
      ),
      label('', { var: 'text', left: 8, right: 8, bottom: 6, height: 32, size: 23, touch: 'off' }),
      label('1', {
        var: 'itemLv_txt',
        right: 12,
        bottom: 8,
        width: 60,
        height: 32,
        size: 28,
        align: 'right',
        touch: 'off',
      }),
      label('', {
        var: 'moneyText',
        centerX: 0,
        y: 30,
        width: 160,
        height: 40,
        size: 30,
        color: paint.gold,
        alpha: 0,
        touch: 'off',
      }),
    ),
    animations: [
      timeline(
        'ani1',
        track('moneyText', 'y', [0, 44], [700, -6, 'quadOut']),
        track('moneyText', 'alpha', [0, 0], [120, 1], [500, 1], [800, 0]),
      ),
      timeline('ani2', shake('Icon', 9, 1500)),
    ],
  },

  // Its middle, (120, 60), lies over the middle of the slot in which two weapons meet.
  MergeEffect: {
    ...part(
      { width: 240, height: 120, ...middle },
      image('Texture/glow.png', {
        name: 'light',
        ...middle,
        x: 120,
        y: 60,
        width: 200,
        height: 200,
        alpha: 0,
      }),
      image('Texture/ItemIcon/10001.png', {
        var: 'equip_1',
        ...middle,
        x: 120,
        y: 60,
        width: 112,
        height: 112,
      }),
      image('Texture/ItemIcon/10001.png', {
        var: 'equip_2',
        ...middle,
        x: 120,
        y: 60,
        width: 112,
        height: 112,
      }),
    ),
    animations: [
      timeline(
        'ani1',
        track('equip_1', 'x', [0, 120], [130, 64, 'quadOut'], [260, 120, 'quadIn']),
        track('equip_2', 'x', [0, 120], [130, 176, 'quadOut'], [260, 120, 'quadIn']),
        track('light', 'alpha', [0, 0], [180, 0], [280, 1]),
      ),
    ],
  },
});
