/** What is sold: the treasure shop for diamonds and videos, products for money. */
import { KnownItem } from '../../../src/data/config/known-items';
import { CurrencyType, FirstPackConfig, ProductConfig, ShopConfig } from '../../../src/data/config/shops';
import { asset, type Cell, count, price, ref, weight, whole } from '../cell';
import { table } from '../table';

const Shop = table('ShopConfig', ShopConfig, {
  ItemID: ref('ItemConfig'),
  Currency: whole('a currency', 1, 4),
  Price: price,
  Weight: weight,
});
type Payment = CurrencyType.Free | CurrencyType.Video | CurrencyType.Diamond;
/** The treasure shop's equipment, each piece drawn from a chest, and below it the chests that it sells. */
export const equipment: [from: number, payment: Payment, price: number][] = [
  [1003, CurrencyType.Free, 0],
  [1004, CurrencyType.Diamond, 100],
  [1005, CurrencyType.Video, 1],
  [1006, CurrencyType.Diamond, 400],
];
export const chests: [chest: number, diamonds: number][] = [
  [1001, 100],
  [1002, 250],
  [1010, 2200],
];
const offers = [
  ...equipment,
  ...chests.map(([chest, diamonds]) => [chest, CurrencyType.Diamond, diamonds] as const),
];
offers.forEach(([ItemID, Currency, Price], Pos) => {
  Shop.add({ ID: Pos, ItemID, Currency, Price, Weight: 100, Pos });
});

export const dailyPack = 3;
/** What a cell of the daily packs shows, by the pack's id. */
const packLook: Cell = {
  assets: [
    ['picture', 'TreasureShop/*'],
    ['picture', 'TreasureShop/*_name'],
    ['text', '*_name'],
  ],
};
/** `Price` in cents. `desc` travels in a text that is split at "|", so it holds none. */
export const Product = table(
  'ProductConfig',
  ProductConfig,
  {
    ID: ({ type }) => (type === dailyPack ? packLook : {}),
    Icon: asset('picture', 'TreasureShop/*'),
    BtnIcon: asset('picture', 'TreasureShop/*'),
    Price: price,
    RewardList: ref('ItemConfig'),
    RewardCount: count,
  },
  [['RewardList', 'RewardCount']],
);
type Goods = readonly (readonly [item: number, count: number])[];
const sell = (
  ID: string,
  desc: string,
  Price: number,
  goods: Goods,
  more: { Icon?: string; type?: number } = {},
) =>
  Product.add({
    ID,
    desc,
    Price,
    RewardList: goods.map(([item]) => item),
    RewardCount: goods.map(([, count]) => count),
    ...more,
  });

const heroes: [name: string, hero: number, price: number][] = [
  ['hml', 104, 50],
  ['lbh', 105, 50],
  ['nz', 106, 50],
  ['sbd', 107, 79],
  ['mr', 108, 79],
  ['hl', 110, 99],
  ['wjr', 112, 99],
  ['ax', 113, 149],
  ['an', 114, 149],
  ['dw', 115, 149],
  ['yy', 116, 199],
  ['tms', 117, 199],
  ['ysw', 118, 199],
];
for (const [name, hero, price] of heroes)
  sell(`pekro_en_hero_${name}`, `Hero ${hero}`, price, [[22000 + hero, 1]]);
const packs: [diamonds: number, price: number][] = [
  [299, 99],
  [1499, 449],
  [3599, 999],
  [5999, 1699],
];
packs.forEach(([diamonds, price], at) => {
  sell(`pekro_en_gem_t${at + 1}`, `${diamonds} diamonds`, price, [[KnownItem.Diamonds, diamonds]], {
    Icon: `gem_${at + 2}`,
  });
});

sell('lumfa_tw_fc', 'Welcome pack, three days of gifts', 99, [[22107, 1]]);

// What a pass gives on each of its days.
sell('lumfa_tw_txzzk', 'Week pass', 199, [
  [KnownItem.Diamonds, 100],
  [KnownItem.DialTicket, 1],
]);
sell('lumfa_tw_txzyk', 'Month pass', 499, [
  [KnownItem.Diamonds, 120],
  [KnownItem.DialTicket, 2],
]);

// The six cells of the gem shelf. The first purchase of a paid one counts twice.
const shelf: [id: string, diamonds: number, price: number][] = [
  ['ShopGem_free', 30, 0],
  ['lumfa_tw_yx_dui_yb', 299, 99],
  ['lumfa_tw_qx_dui_yb', 980, 299],
  ['lumfa_tw_yx_dai_yb', 1780, 499],
  ['lumfa_tw_qx_dai_yb', 3880, 999],
  ['lumfa_tw_yxyb', 8480, 1999],
];
shelf.forEach(([id, diamonds, price], at) => {
  sell(id, `${diamonds} diamonds`, price, [[KnownItem.Diamonds, diamonds]], { Icon: `gem_${at + 1}` });
});

/** Packs of the day: one for a video, two for money. Three gifts each, as many as a cell shows. */
const daily = { type: dailyPack };
sell(
  'ShopPack_free',
  'Daily treat',
  0,
  [
    [KnownItem.Diamonds, 20],
    [KnownItem.Coins, 1],
    [KnownItem.DialTicket, 1],
  ],
  daily,
);
sell(
  'lumfa_tw_zplb',
  'Dial pack',
  99,
  [
    [KnownItem.Diamonds, 200],
    [KnownItem.DialTicket, 5],
    [KnownItem.Coins, 10],
  ],
  daily,
);
sell(
  'lumfa_tw_bglb',
  'Boss pack',
  199,
  [
    [KnownItem.Diamonds, 400],
    [KnownItem.BossTicket, 5],
    [1002, 2],
  ],
  daily,
);

/** One of these stands in the discount box; the dial has its own. */
const discount = { type: 2 };
sell(
  'lumfa_tw_zpxslb',
  'Lucky dial sale',
  199,
  [
    [KnownItem.DialTicket, 20],
    [KnownItem.Diamonds, 500],
    [KnownItem.SkipAd, 5],
  ],
  discount,
);
sell(
  'lumfa_tw_fwxslb',
  'Rune sale',
  199,
  [
    [33015, 5],
    [KnownItem.Diamonds, 500],
    [KnownItem.SkipAd, 5],
  ],
  discount,
);
sell(
  'lumfa_tw_czxslb',
  'Growth sale',
  299,
  [
    [1002, 4],
    [KnownItem.Coins, 50],
    [KnownItem.AllSkills, 10],
  ],
  discount,
);
sell(
  'lumfa_tw_ggxslb',
  'Quiet evening sale',
  299,
  [
    [KnownItem.SkipAd, 40],
    [KnownItem.Diamonds, 600],
    [KnownItem.Coins, 20],
  ],
  discount,
);

// Offered by no screen yet; the stores know their ids.
sell('lumfa_tw_jnlb', 'Skill pack', 99, [
  [KnownItem.AllSkills, 10],
  [KnownItem.Diamonds, 100],
]);
sell('lumfa_tw_gglb', 'Quiet pack', 199, [[KnownItem.SkipAd, 30]]);
sell('lumfa_tw_fwlb', 'Rune pack', 199, [[33010, 8]]);
sell('lumfa_tw_czlb', 'Growth pack', 299, [
  [1002, 5],
  [KnownItem.Coins, 30],
]);

/** The welcome pack: a hero and the rest of the first warrior suit, two gifts a day. */
table('FirstPackConfig', FirstPackConfig, { Items: ref('ItemConfig'), Nums: count }, [['Items', 'Nums']]).add(
  { ID: 1, Items: [22107, 650101], Nums: [1, 1] },
  { ID: 2, Items: [640101, 660101], Nums: [1, 1] },
  { ID: 3, Items: [620101, 630101], Nums: [1, 1] },
);
