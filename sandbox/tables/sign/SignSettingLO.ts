import { rows } from '#tables/core/TableWriter';
import { SignSettingLO } from '#tables/sign/SignSettingLO';

const WEEK = ['0_0_20000', '2_1102_20', '0_1_50', '2_1104_30', '2_1304_1', '2_1103_5'];
/** The rewards of every seventh day. */
const FEASTS = ['2_1401_2', '2_1003_2', '2_1211_10', '2_1302_1'];
const DAYS_OF_MONTHS = [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

export default rows(
  SignSettingLO,
  DAYS_OF_MONTHS.flatMap((length, index) =>
    Array.from({ length }, (_, past) => ({
      id: (index + 1) * 100 + past + 1,
      month: index + 1,
      day: past + 1,
      rewards: WEEK[past % 7] ?? FEASTS[Math.floor(past / 7)],
    })),
  ),
);
