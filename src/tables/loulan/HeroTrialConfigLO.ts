import { Int, Rewards, Text, table } from '../core/table';

/** The stages of the hero trials. */
export const HeroTrialConfigLO = table('HeroTrialConfigLO', {
  id: Int,
  activityId: Int,
  /** It opens on this day of the activity, from 1. */
  days: Int,
  monsterId: Int,
  monsterName: Text,
  monsterIcon: Text,
  rewards: Rewards,
});
