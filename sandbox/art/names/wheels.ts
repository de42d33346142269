export default {
  img_xyzp_bt: 'title_幸运转盘',
};
