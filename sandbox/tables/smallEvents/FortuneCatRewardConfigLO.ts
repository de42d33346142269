import { rows } from '#tables/core/TableWriter';
import { FortuneCatRewardConfigLO } from '#tables/smallEvents/FortuneCatRewardConfigLO';

const REWARDS = ['0_1_88', '2_1401_2', '2_1102_30', '2_1003_1', '0_0_20000', '2_1701_5', '2_1103_10', '2_1301_2'];

export default rows(
  FortuneCatRewardConfigLO,
  REWARDS.map((rewards, index) => ({ id: index + 1, rewards })),
);
