const PEARLS = ['pearl-earring', 'oyster-pearl', 'pearl-necklace', 'swap-bag', 'locked-chest', 'open-treasure-chest'];
const JADES = ['emerald', 'jade-pendant', 'emerald-necklace', 'gems', 'crystal-cluster', 'open-treasure-chest'];

const numbered = (count: number, pairOf: (index: number) => [string, string]) =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => pairOf(index)));

export default {
  // The recharge window: its tabs, selected and not, and its goods.
  img_cz_yeqian01: 'ui_tab',
  img_cz_yeqian02: 'ui_tab_off',
  img_cz_yeqianicon_yuanbao: 'ui_emblem_gold-stack',
  img_cz_yeqianicon_daijinquan: 'ui_emblem_ticket',
  img_cz_chongzhidk: 'ui_card',
  ...numbered(8, (index) => [`img_cz_icon_zhenzhu0${index + 1}`, `ui_emblem_${PEARLS[index] ?? PEARLS.at(-1)}`]),
  ...numbered(8, (index) => [`img_cz_icon_feicui0${index + 1}`, `ui_emblem_${JADES[index] ?? JADES.at(-1)}`]),
  // The tabs of packs, selected and not: with picks, of the first charge, mystic ones.
  img_zxlb_anniu01: 'ui_tab',
  img_zxlb_anniu02: 'ui_plate',
  img_hdsc_yeqianxz: 'ui_tab',
  img_hdsc_yeqian: 'ui_tab_off',
  img_smlb_zbjl_xuanzhong: 'btn_blue_xiao',
  img_smlb_zbjl_weixuanzhong: 'ui_plate',
  // The digits of the rewards for charging.
  ...numbered(10, (digit) => [`img_bfjl_0${digit}`, `digit_${digit}`]),
};
