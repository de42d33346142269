export default {
  // A row and its letter: unread, then read.
  img_yj_lb01: 'mail_klq_dk',
  img_yj_lb02: 'ui_card',
  img_yj_icon02: 'envelope',
  img_yj_icon03: 'juanzhou_white',
};
