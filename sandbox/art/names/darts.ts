export default {
  img_aq_biaoti_00: 'img_biaoti_01',
  img_aq_biaoti_01: 'img_biaoti_02',
  img_aq_biaoti_02: 'img_biaoti_03',
  img_aq_biaoti_03: 'img_biaoti_04',
  img_aq_biaoti_04: 'img_biaoti_06',
  img_aq_biaoti_05: 'img_biaoti_05',
};
