import { rows } from '#tables/core/TableWriter';
import { GroupArenaLevelSettlementRewardConfigLO } from '#tables/groupArena/GroupArenaLevelSettlementRewardConfigLO';

const REWARDS = [
  '3_1_300,0_0_50000',
  '3_1_500,0_1_100',
  '3_1_800,0_1_200,2_1003_2',
  '3_1_1200,0_1_400,2_1401_2',
  '3_1_2000,0_1_800,2_1401_5',
];

/** The best paid first. */
export default rows(
  GroupArenaLevelSettlementRewardConfigLO,
  REWARDS.map((rewards, index) => ({ id: index + 1, level: index + 1, rewards })).reverse(),
);
