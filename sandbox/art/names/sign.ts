export default {
  // A day of the calendar, and today's.
  img_mrqd_dk08: 'ui_card',
  img_mrqd_dk09: 'sign_klq_dk',
  // A day of the loop sign-in, and one that is drawn.
  img_qtdl_lvdiban: 'ui_card',
  img_qtdl_huangdiban: 'sign_ylq_dk',
  // The eighth day, and when it has come.
  img_btdl_8dk: 'ui_card',
  img_btdl_8klq: 'sign_klq_dk',
};
