import { rows } from '#tables/core/TableWriter';
import { DaySignBaseConfigLO } from '#tables/sign/DaySignBaseConfigLO';
import { daySignRows } from '../sign/daySigns';
import { GALA_SIGN, wine } from './activities';

export default rows(
  DaySignBaseConfigLO,
  daySignRows(GALA_SIGN, [wine(5), `${wine(8)},2_1401_2`, `${wine(12)},2_1302_1,0_1_200`]),
);
