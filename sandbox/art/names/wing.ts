/** Of the skins' qualities, from the second. */
const COLORS = ['green', 'blue', 'purple', 'orange', 'red'];

export default {
  img_cw_lanbiaotidi: 'ui_field',
  img_cw_anhuibiaotidi: 'row_hui_dk',
  ...Object.fromEntries(COLORS.map((color, index) => [`ui_banner_wing_${index + 2}`, `ui_banner_${color}`])),
};
