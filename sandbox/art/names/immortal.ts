const ofQualities = [2, 3, 4, 5, 6].flatMap((quality) => [
  [`img_hy_kp${quality}`, `card_kp${quality}`],
  [`img_hy_kp${quality}02`, `card_kp${quality}_1`],
]);

export default {
  img_hy_yaoyue_icon: 'ui_button_main',
  img_hy_yaoyue_icon_1: 'ui_ribbon',
  ...Object.fromEntries(ofQualities),
};
