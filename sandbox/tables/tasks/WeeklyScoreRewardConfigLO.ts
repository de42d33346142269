import { rows } from '#tables/core/TableWriter';
import { WeeklyScoreRewardConfigLO } from '#tables/tasks/WeeklyScoreRewardConfigLO';

export default rows(
  WeeklyScoreRewardConfigLO,
  ['0_0_50000', '2_1301_2', '0_1_200', '2_1401_5', '2_1105_3'].map((rewards, index) => ({
    id: 100 * (index + 1),
    rewards,
  })),
);
