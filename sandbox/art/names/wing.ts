export default {
  img_cw_lanbiaotidi: 'art_band',
  img_cw_anhuibiaotidi: 'art_band_hui',
};
