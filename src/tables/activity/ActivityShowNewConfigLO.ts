import { Int, list, struct, Text, table } from '../core/table';

/** Rewards that an activity marks as new. */
export const ActivityShowNewConfigLO = table('ActivityShowNewConfigLO', {
  id: Int,
  newRewards: list(struct('NewReward', { code: Int, type: Text })),
});
