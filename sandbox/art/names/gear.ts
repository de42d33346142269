export default {
  img_zb_xinhuode: 'tiny_seal_新',
  // The rows of a wash and the grounds of their locks: open, then locked.
  img_qh_xilian_dk_new_05: 'ui_card',
  img_qh_xilian_dk_new_06: 'row_hui_dk',
  img_qh_xilian_dk_new_08: 'ui_field',
  img_qh_xilian_dk_new_09: 'ui_plate',
};
