import type { NodeDesc } from '../../src/engine/ui/description';
import {
  adIcon,
  adOrTicket,
  box,
  button,
  caption,
  column,
  embed,
  fullScreen,
  image,
  label,
  type Props,
  paint,
  panel,
  part,
  redPoint,
  row,
  scenes,
  stallFront,
  type Title,
  whole,
  words,
} from './kit';

const width = 714;

/** Both shops are stalls: goods in sections under a striped roof. */
const stall = (title: Title, ...sections: NodeDesc[]) =>
  fullScreen(
    { back: 'Texture/bg2.png' },
    panel(
      { var: 'list', x: 18, top: 222, bottom: 0, width },
      column(
        { width, space: 22, touch: 'through' },
        box({ width, height: 4 }),
        ...sections,
        box({ width, height: 8 }),
      ),
    ),
    ...stallFront(title, { currency: 'currencyView', close: 'close_btn' }),
  );

const heading = (textKey: string, ...more: NodeDesc[]) =>
  box(
    { width, height: 92, touch: 'through' },
    image('Texture/badge.png', { x: 0, y: 18, width, height: 56, touch: 'off' }),
    label({ textKey, x: 24, y: 22, width: 300, height: 48, size: 36, align: 'left', touch: 'off' }),
    ...more,
  );

const price = (props: Props = {}) => [
  image('Texture/gem.png', { x: 12, centerY: -6, width: 44, height: 44, touch: 'off' }),
  label('', { var: 'price_txt', left: 56, right: 10, top: 6, bottom: 16, size: 32, ...props }),
];
const wholePrice = label('', { var: 'price_txt', left: 10, right: 10, top: 6, bottom: 16, size: 34 });

const offer = { width: 171, height: 292 };
const pay = { x: 8, bottom: 10, width: offer.width - 16, height: 90 };

const chest = { width: 350, height: 330 };
const chestPicture = (x: number, y: number) => [
  image('Texture/rays.png', { x: x - 18, y: y - 18, width: 216, height: 216, touch: 'off' }),
  image('Reward/1001.png', { var: 'chestIcon_img', x, y, width: 180, height: 180, touch: 'on' }),
];

const gem = { width: 230, height: 306 };
const gemCard = (icon: string) => [
  image('Texture/panel_violet.png', { ...whole, touch: 'off' }),
  image('Texture/glow.png', { centerX: 0, y: 6, width: 200, height: 190, alpha: 0.6, touch: 'off' }),
  image(icon, { var: 'itemIcon', centerX: 0, y: 14, width: 146, height: 146, touch: 'off' }),
  label('', { var: 'count_txt', x: 14, y: 157, width: 202, height: 44, size: 38, touch: 'off' }),
];

const passHeight = 270;
/** A pass, its price, and what it gives every day. */
const pass = (
  colour: 'blue' | 'yellow',
  fields: { button: string; price: string; gifts: string },
  picture: string,
  x: number,
) =>
  button(
    colour,
    { var: fields.button, x, y: 0, width: 348, height: passHeight },
    image(picture, { x: 24, y: 16, width: 104, height: 104, touch: 'off' }),
    label('', { var: fields.price, x: 140, y: 16, width: 190, height: 104, size: 40, leading: 4 }),
    image('Texture/well_dark.png', { x: 16, y: 124, width: 316, height: 122, touch: 'off' }),
    label({
      textKey: 'PlayerExp_daily',
      x: 24,
      y: 152,
      width: 112,
      height: 44,
      size: 32,
      color: paint.gold,
    }),
    box(
      { var: fields.gifts, x: 142, y: 130, width: 184, height: 114, touch: 'off' },
      ...[0, 1].map((place) =>
        embed('TreasureShop/PackItemItem', {
          x: place * 94,
          width: 92,
          height: 124,
          scaleX: 0.9,
          scaleY: 0.9,
        }),
      ),
    ),
  );

export default scenes('TreasureShop', {
  Shop: stall(
    { textKey: 'Shop_title' },
    heading(
      'Shop_gear',
      label('00:00:00', {
        var: 'limitTime_txt',
        x: 330,
        y: 24,
        width: 156,
        height: 44,
        size: 32,
        color: paint.gold,
      }),
      button(
        'blue',
        { var: 'refresh_btn', right: 6, y: 0, width: 212, height: 92 },
        adIcon({ x: 16, centerY: -5, width: 48, height: 48 }),
        caption({ textKey: 'Shop_refresh', left: 68, right: 12, size: 30 }),
      ),
    ),
    row(
      { var: 'equipPanelBox', width, height: offer.height, space: 10, touch: 'through' },
      ...[0, 1, 2, 3].map(() => embed('TreasureShop/EquipItem', offer)),
    ),
    heading('Shop_chests'),
    box(
      { var: 'itempanelBox', width, height: 576, touch: 'through' },
      embed('TreasureShop/ChestItem', { x: 0, y: 0, ...chest }),
      embed('TreasureShop/ChestItem', { x: 364, y: 0, ...chest }),
      embed('TreasureShop/ExtraChestItem', { x: 0, y: 346, width, height: 230 }),
    ),
    heading('Shop_free'),
    row({ var: 'freeItemBox', width, height: 276, space: 10, touch: 'through' }),
  ),

  EquipItem: part(
    offer,
    image('Texture/panel_cream.png', { ...whole, touch: 'off' }),
    image('Texture/ItemIcon/bg1.png', { var: 'bg', x: 14, y: 16, width: 143, height: 143, touch: 'off' }),
    image('Texture/ItemIcon/10001.png', { var: 'icon', x: 28, y: 26, width: 115, height: 115, touch: 'on' }),
    label('', {
      var: 'text_lv',
      x: 24,
      y: 118,
      width: 122,
      height: 34,
      size: 26,
      align: 'right',
      touch: 'off',
    }),
    label('', {
      var: 'career_txt',
      x: 10,
      y: 156,
      width: 151,
      height: 36,
      size: 27,
      stroke: 0,
      touch: 'off',
    }),
    button('green', { var: 'free_btn', ...pay }, caption({ textKey: 'Shop_take', left: 8, right: 8 })),
    button('blue', { var: 'buy_btn', ...pay }, ...price()),
    button(
      'yellow',
      { var: 'ad_btn', ...pay },
      adIcon({ x: 14, centerY: -5, width: 44, height: 44 }),
      caption({ textKey: 'Shop_take', left: 60, right: 8, size: 30 }),
    ),
    image(
      'TreasureShop/veil.png',
      { var: 'saleOut_img', ...whole, touch: 'off', visible: false },
      image('Texture/done.png', { centerX: 0, y: 48, width: 84, height: 84 }),
      image('Texture/btn_grey.png', pay),
      label({ textKey: 'Shop_sold', x: 10, bottom: 36, width: 151, height: 44, size: 30 }),
    ),
  ),

  ChestItem: part(
    chest,
    image('Texture/panel_violet.png', { ...whole, touch: 'off' }),
    ...chestPicture(85, 28),
    image('TreasureShop/tip0.png', { var: 'tip', x: 14, y: 16, width: 100, height: 46, touch: 'off' }),
    label('', {
      var: 'count_txt',
      x: 112,
      y: 14,
      width: 60,
      height: 50,
      size: 42,
      align: 'left',
      color: paint.gold,
      touch: 'off',
    }),
    button('green', { var: 'buy_btn', x: 40, bottom: 20, width: 270, height: 96 }, ...price({ size: 40 })),
  ),

  // The chest that opens ten times at once.
  ExtraChestItem: part(
    { width, height: 230 },
    image('Texture/panel_violet.png', { ...whole, touch: 'off' }),
    ...chestPicture(30, 22),
    label({ textKey: 'Shop_ten', x: 250, y: 26, width: 420, height: 62, size: 48, touch: 'off' }),
    label('', { var: 'count_txt', visible: false }),
    button('yellow', { var: 'buy_btn', x: 300, bottom: 24, width: 320, height: 108 }, ...price({ size: 46 })),
  ),

  FreeItem: part(
    { width: offer.width, height: 276 },
    image('Texture/panel_violet.png', { ...whole, touch: 'off' }),
    image('Texture/glow.png', { centerX: 0, y: 0, width: 160, height: 160, alpha: 0.6, touch: 'off' }),
    image('Texture/ItemIcon/888.png', {
      var: 'itemIcon',
      centerX: 0,
      y: 24,
      width: 112,
      height: 112,
      touch: 'off',
    }),
    image('TreasureShop/hot.png', { var: 'bonus_img', x: -6, y: -6, width: 76, height: 76, touch: 'off' }),
    label('', { var: 'itemCount_txt', x: 10, y: 130, width: 151, height: 42, size: 34, touch: 'off' }),
    button(
      'green',
      { var: 'buy_btn', ...pay },
      caption({ textKey: 'Reward_get', name: 'words', left: 8, right: 8, size: 32 }),
      box({ var: 'adBox', ...whole, touch: 'off' }, ...adOrTicket({ x: 4, y: -14, width: 46, height: 46 })),
    ),
    redPoint('redpoint'),
  ),

  IAPShop: stall(
    { textKey: 'IAPShop_title' },
    box(
      { width, height: passHeight, touch: 'through' },
      pass(
        'blue',
        { button: 'pass_week_btn', price: 'passPrice_week_txt', gifts: 'pass_week_gifts' },
        'TreasureShop/week.png',
        0,
      ),
      pass(
        'yellow',
        { button: 'pass_btn', price: 'passPrice_txt', gifts: 'pass_gifts' },
        'TreasureShop/month.png',
        366,
      ),
      image(
        'Texture/panel_cream.png',
        { var: 'unlock_btn', ...whole, touch: 'on' },
        image('TreasureShop/month.png', { x: 60, y: 22, width: 136, height: 136 }),
        words({
          textKey: 'PlayerExp_unlock',
          var: 'unlock_txt',
          x: 220,
          y: 28,
          width: 450,
          height: 62,
          size: 44,
          align: 'center',
        }),
        words('', { var: 'last_txt', x: 220, y: 96, width: 450, height: 48, size: 34, align: 'center' }),
      ),
    ),
    heading('IAPShop_packs'),
    column(
      { var: 'packPanel', width, space: 12, touch: 'through' },
      ...[0, 1, 2].map(() => embed('TreasureShop/PackItem', { width, height: 216 })),
    ),
    heading('IAPShop_gems'),
    box(
      { var: 'iapPanel', width, height: gem.height * 2 + 12, touch: 'through' },
      ...[0, 1, 2, 3, 4, 5].map((place) =>
        embed('TreasureShop/GemItem', {
          x: (place % 3) * (gem.width + 12),
          y: Math.floor(place / 3) * (gem.height + 12),
          ...gem,
        }),
      ),
    ),
  ),

  PackItem: part(
    { width, height: 216 },
    image('Texture/panel_violet.png', { ...whole, touch: 'off' }),
    image('Texture/rays.png', { x: 4, y: -4, width: 192, height: 192, alpha: 0.8, touch: 'off' }),
    image('TreasureShop/ShopPack_free.png', {
      var: 'packIcon_img',
      x: 26,
      y: 14,
      width: 148,
      height: 148,
      touch: 'off',
    }),
    image('TreasureShop/ShopPack_free_name.png', {
      var: 'packName_img',
      x: 8,
      y: 148,
      width: 184,
      height: 46,
      touch: 'off',
    }),
    label('', { var: 'packName_txt', x: 14, y: 151, width: 172, height: 40, size: 30, touch: 'off' }),
    row(
      { var: 'itemSet', x: 208, y: 42, width: 294, height: 124, space: 8, touch: 'off' },
      ...[0, 1, 2].map(() => embed('TreasureShop/PackItemItem', { width: 92, height: 124 })),
    ),
    label({
      textKey: 'recharge_time',
      var: 'daily_tip_txt',
      right: 18,
      y: 28,
      width: 184,
      height: 34,
      size: 23,
      touch: 'off',
    }),
    button('green', { var: 'iap_btn', right: 20, y: 70, width: 180, height: 100 }, wholePrice),
    button(
      'yellow',
      { var: 'ad_btn', right: 20, y: 70, width: 180, height: 100 },
      caption({ textKey: 'Shop_take', left: 8, right: 8, size: 32 }),
    ),
  ),

  PackItemItem: part(
    { width: 92, height: 124 },
    image('Texture/slot.png', { x: 0, y: 0, width: 92, height: 92 }),
    image('Texture/ItemIcon/888.png', { var: 'itemIcon', x: 10, y: 7, width: 72, height: 72 }),
    label('', { var: 'num_txt', x: 0, y: 86, width: 92, height: 36, size: 26 }),
  ),

  GemItem: part(
    gem,
    ...gemCard('TreasureShop/gem_1.png'),
    image('TreasureShop/bonus.png', { var: 'bonus_img', x: -6, y: -8, width: 92, height: 92, touch: 'off' }),
    button('green', { var: 'iap_btn', x: 14, bottom: 14, width: 202, height: 88 }, wholePrice),
    button(
      'yellow',
      { var: 'buy_btn', x: 14, bottom: 14, width: 202, height: 88 },
      adIcon({ x: 18, centerY: -5, width: 48, height: 48 }),
      caption({ textKey: 'Shop_take', left: 72, right: 10, size: 32 }),
    ),
  ),

  CoinItem: part(gem, ...gemCard('Texture/ItemIcon/666.png')),

  SkinItem: part(gem, ...gemCard('Texture/Poster/Wizard_1.png')),
});
