export default {
  img_common_xx01: 'star_off',
  img_common_xx02: 'star',
};
