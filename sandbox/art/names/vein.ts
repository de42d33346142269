import { MERIDIANS } from '../meridians';

export default {
  ...MERIDIANS,
  img_jingmai_yeqian01: 'row_klq_dk',
  img_jingmai_yeqian02: 'row_hui_dk',
};
