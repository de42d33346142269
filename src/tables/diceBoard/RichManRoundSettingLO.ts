import { Int, Rewards, table } from '../core/table';

/** The boxes that wait after a number of steps. */
export const RichManRoundSettingLO = table('RichManRoundSettingLO', {
  id: Int,
  /** The activity. */
  promotionId: Int,
  step: Int,
  rewards: Rewards,
});
