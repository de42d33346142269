import { Int, Rewards, table } from '../core/table';

/** Rewards for the damage of a day. `day`: from which day of the server on a group of rows holds. */
export const RuneDungeonCrossDamageConfigLO = table('RuneDungeonCrossDamageConfigLO', {
  id: Int,
  day: Int,
  damage: Int,
  rewards: Rewards,
});
