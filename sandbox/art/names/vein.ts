export default {
  img_jingmai_yeqian01: 'row_klq_dk',
  img_jingmai_yeqian02: 'row_hui_dk',
};
