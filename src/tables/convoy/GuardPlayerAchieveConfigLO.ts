import { Int, Lang, Rewards, table } from '../core/table';

/** Rewards for the attacks of a player; the id is their number. */
export const GuardPlayerAchieveConfigLO = table('GuardPlayerAchieveConfigLO', {
  id: Int,
  name: Lang,
  rewards: Rewards,
});
