export default {
  // The heart, and its marks for a point to draw and one to give.
  img_hy_aixin_hui: 'menu_hearts',
  img_hy_btngreen: 'arrow_better',
  img_hy_zhuangtai_red_xiao: 'red_dot',
};
