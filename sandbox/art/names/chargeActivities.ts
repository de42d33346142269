export default {
  // The tab of an accumulated charge, selected and not.
  img_cz_dwyq01: 'tab_on',
  img_cz_dwyq02: 'tab_off',
  // A welfare tier that is not active, and one that is drawn.
  img_fphd_fl_zt_wjh: 'name_未激活',
  img_common_dg03: 'seal_已领',
  // Behind the name of a welfare tier, by quality.
  ...Object.fromEntries([7, 6, 5, 4, 3].map((number) => [`img_common_dk0${number}bt`, 'ui_plate'])),
};
