import { Int, Rewards, Text, table } from '../core/table';

/** The stages of the hero trials. */
export const HeroTrialConfigLO = table('HeroTrialConfigLO', {
  id: Int,
  activityId: Int,
  /** The day of the activity on which the stage opens, from 1. */
  days: Int,
  monsterId: Int,
  monsterName: Text,
  monsterIcon: Text,
  rewards: Rewards,
});
