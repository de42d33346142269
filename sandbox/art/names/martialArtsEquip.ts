export default {
  // The place that waits for a piece.
  img_common_pzk012: 'pz_0',
};
