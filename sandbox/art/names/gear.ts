export default {
  img_zb_xinhuode: 'tiny_seal_新',
};
