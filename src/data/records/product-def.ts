/** Ids of the products that screens sell for money. */
export const ProductDef = {
  /** The first-purchase pack. */
  lumfa_tw_fc: 'lumfa_tw_fc',
  // passes
  lumfa_tw_txz_week: 'lumfa_tw_txzzk',
  lumfa_tw_txz_month: 'lumfa_tw_txzyk',
  // discount box
  lumfa_tw_zpxslb: 'lumfa_tw_zpxslb',
  lumfa_tw_fwxslb: 'lumfa_tw_fwxslb',
  lumfa_tw_czxslb: 'lumfa_tw_czxslb',
  lumfa_tw_ggxslb: 'lumfa_tw_ggxslb',
  // gems, the first ones for a video
  ShopGem_free: 'ShopGem_free',
  lumfa_tw_yx_dui_yb: 'lumfa_tw_yx_dui_yb',
  lumfa_tw_qx_dui_yb: 'lumfa_tw_qx_dui_yb',
  lumfa_tw_yx_dai_yb: 'lumfa_tw_yx_dai_yb',
  lumfa_tw_qx_dai_yb: 'lumfa_tw_qx_dai_yb',
  lumfa_tw_yxyb: 'lumfa_tw_yxyb',
  // daily packs, the first one for a video
  ShopPack_free: 'ShopPack_free',
  lumfa_tw_zplb: 'lumfa_tw_zplb',
  lumfa_tw_bglb: 'lumfa_tw_bglb',
  lumfa_tw_jnlb: 'lumfa_tw_jnlb',
  lumfa_tw_gglb: 'lumfa_tw_gglb',
  lumfa_tw_fwlb: 'lumfa_tw_fwlb',
  lumfa_tw_czlb: 'lumfa_tw_czlb',
} as const;
