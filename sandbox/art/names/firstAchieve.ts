const COLORS = ['blue', 'green', 'purple', 'teal', 'gold', 'blue'];

export default Object.fromEntries(
  COLORS.flatMap((color, index) => [
    [`img_jx_di_lb_0${index + 1}`, `ui_banner_${color}`],
    [`img_jx_di_jxmc_0${index + 1}`, 'ui_ribbon'],
    [`img_jx_di_wjtx_0${index + 1}`, 'modelBg_dk_6'],
  ]),
);
