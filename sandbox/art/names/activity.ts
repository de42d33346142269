export default {
  // A tab of a storage box: selected, then not.
  img_hdty_yeqian01: 'img_btn_yjyq02',
  img_hdty_yeqian02: 'img_btn_yjyq01',
};
