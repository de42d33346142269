import { Int, Rewards, table } from '../core/table';

/** The boxes that wait at so many steps. */
export const RichManRoundSettingLO = table('RichManRoundSettingLO', {
  id: Int,
  /** The activity. */
  promotionId: Int,
  step: Int,
  rewards: Rewards,
});
