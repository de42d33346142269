import { TeamDungeonDifficultyConfigLO } from '#tables/bounty/TeamDungeonDifficultyConfigLO';
import { rows } from '#tables/core/TableWriter';
import { DIFFICULTIES } from './bounties';

export default rows(
  TeamDungeonDifficultyConfigLO,
  DIFFICULTIES.map(({ id, order, grade, name, lastPassId, boss, follower }) => ({
    id,
    dungeonId: order.id,
    difflculty: id,
    name,
    lastPassId,
    monsterIds: [boss, follower, follower],
    extraReward: grade === 2 ? '2_1401_2,0_1_200' : `2_1401_1,0_1_${60 * (grade + 1)}`,
    rewards: `3_1_${120 + 10 * order.id + 60 * grade},0_0_${20000 * (grade + 1)},2_1001_${5 + 5 * grade}`,
    helpRewards: `3_1_${40 + 20 * grade}`,
  })),
);
