/** What is sold: the treasure shop for diamonds and videos, products for money. */
import { asset, idRef, idRefs, num, nums, str, table } from '../table';
import { Id } from './vocabulary';

const Currency = { Diamond: 2, Video: 3, Free: 4 } as const;

/** Positions 0 to 3 are equipment offers, 4 to 6 chests. */
const Shop = table('ShopConfig', {
  ID: num(),
  ItemID: idRef('ItemConfig'),
  Currency: num(),
  Price: num(),
  Weight: num(100),
  Pos: num(),
});
const offers: [item: number, currency: number, price: number][] = [
  [1003, Currency.Free, 0],
  [1004, Currency.Diamond, 100],
  [1005, Currency.Video, 1],
  [1006, Currency.Diamond, 400],
  [1001, Currency.Diamond, 100],
  [1002, Currency.Diamond, 250],
  [1010, Currency.Diamond, 2200],
];
offers.forEach(([ItemID, Currency, Price], Pos) => {
  Shop.add({ ID: Pos, ItemID, Currency, Price, Pos });
});

/** `Price` in cents. `desc` travels in a text that is split at "|", so it holds none. */
const Product = table(
  'ProductConfig',
  {
    ID: str(),
    desc: str(),
    Icon: asset('picture'),
    BtnIcon: asset('picture'),
    Price: num(),
    type: num(),
    RewardList: idRefs('ItemConfig'),
    RewardCount: nums(),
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
  sell(`pekro_en_gem_t${at + 1}`, `${diamonds} diamonds`, price, [[Id.diamonds, diamonds]], {
    Icon: `gem_${at + 2}`,
  });
});

sell('lumfa_tw_fc', 'Welcome pack, three days of gifts', 99, [[22107, 1]]);

// What a pass gives on each of its days.
sell('lumfa_tw_txzzk', 'Week pass', 199, [
  [Id.diamonds, 100],
  [Id.dialTicket, 1],
]);
sell('lumfa_tw_txzyk', 'Month pass', 499, [
  [Id.diamonds, 120],
  [Id.dialTicket, 2],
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
  sell(id, `${diamonds} diamonds`, price, [[Id.diamonds, diamonds]], { Icon: `gem_${at + 1}` });
});

/** Packs of the day: one for a video, two for money. Three gifts each, as many as a cell shows. */
const daily = { type: 3 };
sell(
  'ShopPack_free',
  'Daily treat',
  0,
  [
    [Id.diamonds, 20],
    [Id.coins, 1],
    [Id.dialTicket, 1],
  ],
  daily,
);
sell(
  'lumfa_tw_zplb',
  'Dial pack',
  99,
  [
    [Id.diamonds, 200],
    [Id.dialTicket, 5],
    [Id.coins, 10],
  ],
  daily,
);
sell(
  'lumfa_tw_bglb',
  'Boss pack',
  199,
  [
    [Id.diamonds, 400],
    [Id.bossTicket, 5],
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
    [Id.dialTicket, 20],
    [Id.diamonds, 500],
    [Id.skipAd, 5],
  ],
  discount,
);
sell(
  'lumfa_tw_fwxslb',
  'Rune sale',
  199,
  [
    [33015, 5],
    [Id.diamonds, 500],
    [Id.skipAd, 5],
  ],
  discount,
);
sell(
  'lumfa_tw_czxslb',
  'Growth sale',
  299,
  [
    [1002, 4],
    [Id.coins, 50],
    [Id.allSkills, 10],
  ],
  discount,
);
sell(
  'lumfa_tw_ggxslb',
  'Quiet evening sale',
  299,
  [
    [Id.skipAd, 40],
    [Id.diamonds, 600],
    [Id.coins, 20],
  ],
  discount,
);

// Offered by no screen yet; the stores know their ids.
sell('lumfa_tw_jnlb', 'Skill pack', 99, [
  [Id.allSkills, 10],
  [Id.diamonds, 100],
]);
sell('lumfa_tw_gglb', 'Quiet pack', 199, [[Id.skipAd, 30]]);
sell('lumfa_tw_fwlb', 'Rune pack', 199, [[33010, 8]]);
sell('lumfa_tw_czlb', 'Growth pack', 299, [
  [1002, 5],
  [Id.coins, 30],
]);

/** The welcome pack: a hero and the rest of the first warrior suit, two gifts a day. */
table('FirstPackConfig', { ID: num(), Items: idRefs('ItemConfig'), Nums: nums() }, [['Items', 'Nums']]).add(
  { ID: 1, Items: [22107, 650101], Nums: [1, 1] },
  { ID: 2, Items: [640101, 660101], Nums: [1, 1] },
  { ID: 3, Items: [620101, 630101], Nums: [1, 1] },
);
