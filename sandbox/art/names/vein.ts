import { MERIDIANS } from '../meridians';

export default {
  ...MERIDIANS,
  bg_jingmai_night: 'bg_stage_stars_teal',
  img_jingmai_yeqian01: 'row_klq_dk',
  img_jingmai_yeqian02: 'row_hui_dk',
};
