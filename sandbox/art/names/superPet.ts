export default {
  img_cw_gxhd: 'title_喜得灵宠',
  img_cw_jichengchenggong: 'title_继承成功',
  img_cw_tunshichenggong: 'title_吞噬成功',
  img_btn_blue_xiao: 'ui_button',
};
