export default {
  // Marks on reward cells: a fragment, something new.
  img_ck_spicon: 'big_seal_碎',
  img_common_x02: 'tiny_seal_新',
};
