import { WEAPONS } from '#sandbox/tables/darts/weapons';

export default {
  img_aq_biaoti_00: 'img_biaoti_01',
  img_aq_biaoti_01: 'img_biaoti_02',
  img_aq_biaoti_02: 'img_biaoti_03',
  img_aq_biaoti_03: 'img_biaoti_04',
  img_aq_biaoti_04: 'img_biaoti_06',
  img_aq_biaoti_05: 'img_biaoti_05',
  // In profiles a weapon's picture has its number.
  ...Object.fromEntries(WEAPONS.map(({ id, icon }) => [`normal_img_aqicon_${id}`, icon])),
  normal_img_aqicon_8501: 'shuriken',
};
