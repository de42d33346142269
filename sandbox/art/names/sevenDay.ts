export default {
  // A day: selected, then not.
  img_qrkh_tianshuliang: 'day_klq_dk',
  img_qrkh_tianshuan: 'ui_card',
  // A tab: selected, then not.
  img_qrkh_yeqianxuanzhong: 'tab_on',
  img_qrkh_yeqianweixuanzhong: 'tab_off',
};
