import { IMMORTALS } from '#sandbox/tables/immortal/immortals';

const ofQualities = [2, 3, 4, 5, 6].flatMap((quality) => [
  [`img_hy_kp${quality}`, `card_kp${quality}`],
  [`img_hy_kp${quality}02`, `card_kp${quality}_1`],
]);

export default {
  img_attr_hp: 'hearts',
  img_attr_defend: 'shield',
  img_hy_yaoyue_icon: 'ui_button_main',
  img_hy_yaoyue_icon_1: 'ui_ribbon',
  ...Object.fromEntries(ofQualities),
  ...Object.fromEntries(IMMORTALS.map(({ id, figure }) => [`body_${id}`, `hero_bust_${figure}`])),
  ...Object.fromEntries(IMMORTALS.map(({ id, figure }) => [`yuan_${id}`, `hero_head_${figure}`])),
};
