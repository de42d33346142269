import { CAMP_ARTS, CAMP_ATTRIBUTES, CAMPS, SKINS } from '#sandbox/tables/martialArts/looks';

const camps = CAMPS.flatMap(({ id, stem, element, emblem }) => [
  [`camp_${stem}`, `art_icon_${element}_${emblem}`],
  [`camp_${stem}bg`, 'art_formation'],
  [`camp_${stem}_mb`, 'art_ring_0'],
  [`camp_${stem}_mzbg`, 'ui_plate'],
  [`camp_${stem}dk01`, 'ui_card'],
  [`camp_${stem}dk02`, 'ui_card'],
  [`camp_${stem}gb`, 'ui_button_close'],
  [`camp_${stem}quan`, id === 1 ? 'art_ring_1' : 'art_ring_5'],
  ...CAMP_ATTRIBUTES.map((each) => [`camp_${stem}_${each.stem}`, `art_icon_${element}_${each.emblem}`]),
]);

/** The pictures that a skin or a camp puts in place of an art's own. */
const look = (stem: string, painting: string, name: string) => [
  [`img_wx_kp_${stem}`, `art_card_${painting}`],
  [`img_wx_xkp_${stem}`, `art_icon_${painting}`],
  [`img_wx_dj_${stem}`, `art_icon_${painting}`],
  [`img_wx_kptxt_${stem}`, `name_${name}`],
  [`img_zd_${stem}`, `title_${name}`],
  [`img_zx_banner_${stem}`, `art_wide_${painting}`],
];

export default {
  // The titles of the handbook's groups: blue, purple, orange, and red for the great arts.
  ...Object.fromEntries([1, 2, 3, 4].map((each) => [`img_wx_tujian_pinzhi0${each}`, `img_biaoti_0${each + 1}`])),
  ...Object.fromEntries([
    ...camps,
    ...CAMP_ARTS.flatMap(({ art, camp, stem, painting }) => look(stem, painting, `${camp.epithet}${art.name}`)),
    ...SKINS.flatMap(({ id, painting, name }) => look(`skin${id}`, painting, name)),
  ]),
  // The milestones of cultivation, plain and with a feature: before and after they are reached, and when selected.
  img_jx_qxyl_qiu01: 'img_common_ypzk01',
  img_jx_qxyl_qiu02: 'img_common_ypzk02',
  img_jx_qxyl_qiu03: 'art_icon_dark_enlightenment',
  img_jx_qxyl_qiu04: 'art_icon_light_enlightenment',
  img_jx_qxyl_qiuxz01: 'art_ring_4',
  img_jx_qxyl_qiuxz02: 'art_ring_4',
};
