import { rows } from '#tables/core/TableWriter';
import { DaySignBaseConfigLO } from '#tables/sign/DaySignBaseConfigLO';
import { art } from '../martialArts/martialArts';
import { daySignRows } from '../sign/daySigns';
import { insights, THEME_SIGN } from './activities';

export default rows(
  DaySignBaseConfigLO,
  daySignRows(THEME_SIGN, [insights(2), '0_1_100', insights(3), '2_1401_2', insights(5), '2_1105_5', art(19)]),
);
