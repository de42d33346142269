import { rows } from '#tables/core/TableWriter';
import { DaySignBaseConfigLO } from '#tables/sign/DaySignBaseConfigLO';
import { daySignRows, EIGHT_DAYS, SELECT_SIGN } from './daySigns';

export default rows(DaySignBaseConfigLO, [
  ...daySignRows(EIGHT_DAYS, [
    '0_1_188',
    '2_1403_1',
    '2_1401_5',
    '2_1605_1',
    '2_1003_3',
    '2_1105_5',
    '2_1302_1',
    '2_1602_1',
  ]),
  ...daySignRows(SELECT_SIGN, ['2_1401_1', '0_1_88', '2_1402_2', '2_1213_10', '2_1501_5', '2_1401_3', '2_1604_1']),
]);
