export default {
  // The cards of the hub.
  img_ll_bwcd: 'vista_DJ_560x248',
  img_ll_ljtd: 'vista_jiangnan_272x248',
  img_ll_jdbhd: 'vista_damo_272x248',
  img_ll_yxh: 'vista_jianzhong_272x248',
  img_ll_zjzd: 'vista_xueling_272x248',
};
