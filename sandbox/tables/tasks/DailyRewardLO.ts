import { rows } from '#tables/core/TableWriter';
import { DailyRewardLO } from '#tables/tasks/DailyRewardLO';

export default rows(
  DailyRewardLO,
  ['0_0_10000', '2_1304_2', '0_1_50', '2_1401_1', '2_1302_1'].map((rewards, index) => ({
    id: index + 1,
    score: 20 * (index + 1),
    rewards,
  })),
);
