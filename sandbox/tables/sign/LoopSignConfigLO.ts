import { rows } from '#tables/core/TableWriter';
import { LoopSignConfigLO } from '#tables/sign/LoopSignConfigLO';

const WEEKS = {
  1: ['0_1_50', '2_1102_20', '2_1401_1', '0_0_30000', '2_1103_5', '2_1304_2', '2_1605_1,2_1401_3,0_1_200'],
  3: [
    '0_1_80',
    '2_1102_30,0_0_20000',
    '2_1401_2',
    '2_1003_1',
    '2_1103_8,2_1104_30',
    '2_1211_5',
    '2_1302_1,2_1401_5,0_1_300',
  ],
};

export default rows(
  LoopSignConfigLO,
  Object.entries(WEEKS).flatMap(([period, week]) =>
    week.map((rewards, past) => ({
      id: Number(period) * 10 + past + 1,
      period: Number(period),
      days: past + 1,
      rewards,
    })),
  ),
);
