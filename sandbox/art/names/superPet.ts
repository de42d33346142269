const STAGE_COLORS = { 2: 'blue', 3: 'purple', 4: 'orange', 5: 'red' };

export default {
  ...Object.fromEntries(
    Object.entries(STAGE_COLORS).map(([quality, color]) => [`img_cw_stage0${quality}`, `ui_banner_${color}`]),
  ),
  img_cw_gxhd: 'title_喜得灵宠',
  img_cw_jichengchenggong: 'title_继承成功',
  img_cw_tunshichenggong: 'title_吞噬成功',
  img_btn_blue_xiao: 'ui_button',
};
