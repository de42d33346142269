export default {
  // The plate under a window's title, for short and for long ones.
  img_1ji_btd01: 'ui_ribbon',
  img_1ji_btd02: 'ui_ribbon',
  img_btn_yjyq01: 'ui_bookmark_off',
  img_btn_yjyq02: 'ui_bookmark',
  // Better and worse than what is worn.
  img_common_jt01: 'arrow_better',
  img_common_jt02: 'arrow_worse',
  img_zb_zdfb_sj: 'btn_blue',
  img_zb_zdfb_bp: 'btn_green',
};
