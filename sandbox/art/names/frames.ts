export default {
  // The plate under a window's title, for short and for long ones.
  img_1ji_btd01: 'ui_ribbon',
  img_1ji_btd02: 'ui_ribbon',
  img_btn_yjyq01: 'ui_bookmark_off',
  img_btn_yjyq02: 'ui_bookmark',
};
