import { MARTIAL_ARTS } from '#sandbox/tables/martialArts/martialArts';

export default {
  // Each martial art as an icon, small, on a card and on a large one.
  ...Object.fromEntries(
    MARTIAL_ARTS.flatMap(({ id, emblem, element, isGreat }) => {
      const painting = `${element}_${emblem}${isGreat ? '_great' : ''}`;
      return [
        [`skill_${id}`, `art_icon_${painting}`],
        [`skill_min_${id}`, `art_icon_${painting}`],
        [`skill_kp_${id}`, `art_card_${painting}`],
        [`skill_big_${id}`, `art_big_${painting}`],
      ];
    }),
  ),
  img_wx_sxicon_04: 'badge_辅',
  img_wx_qinggong: 'badge_轻',
  img_wx_txicon: 'menu_enlightenment',
  img_wx_pz04: 'badge_绝',
  img_wx_wxgm_dkyzp: 'ui_plate',
  img_wx_wxgm_dkkzp: 'ui_plate',
  img_wx_wxgm_dkwhd: 'ui_plate',
  img_wx_wxgm_yeqian03: 'tab_on',
  img_wx_wxgm_yeqian04: 'tab_off',
  // The stars beyond five, and beyond ten.
  img_common_xingji_yl: 'star_hong',
  img_common_xingji_ty: 'star_zi',
  img_common_dian: 'page_dot_off',
  ...Object.fromEntries([...'一二三四五'].map((sign, index) => [`img_wx_bz_shuzi0${index + 1}`, `badge_${sign}`])),
};
