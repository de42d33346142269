export default {
  imb_zxgk_txdk01: 'pz_0',
  imb_zxgk_txdk03: 'pz_4',
};
