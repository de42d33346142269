export default {
  // A tab of a storage box: selected, then not.
  img_hdty_yeqian01: 'ui_bookmark',
  img_hdty_yeqian02: 'ui_bookmark_off',
};
