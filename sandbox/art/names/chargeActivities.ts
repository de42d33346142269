export default {
  // The tab of an accumulated charge, selected and not.
  img_cz_dwyq01: 'tab_on',
  img_cz_dwyq02: 'tab_off',
  // A welfare tier that is not active, and one that is drawn.
  img_fphd_fl_zt_wjh: 'name_未激活',
  img_common_dg03: 'seal_已领',
};
