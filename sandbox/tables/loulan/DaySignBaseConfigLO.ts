import { rows } from '#tables/core/TableWriter';
import { DaySignBaseConfigLO } from '#tables/sign/DaySignBaseConfigLO';
import { daySignRows } from '../sign/daySigns';
import { bells, LOULAN_SIGN } from './activities';

export default rows(
  DaySignBaseConfigLO,
  daySignRows(LOULAN_SIGN, [
    bells(2),
    `${bells(2)},0_1_60`,
    `${bells(3)},2_1102_30`,
    `${bells(3)},2_1401_2`,
    `${bells(5)},2_1003_1`,
    `${bells(5)},2_1105_3`,
    `${bells(20)},2_1302_2,0_1_300`,
  ]),
);
