import { Int, Lang, Rewards, table } from '../core/table';

/** The tiers of welfare charges, the cheapest first. */
export const WelfareChargeConfigLO = table('WelfareChargeConfigLO', {
  id: Int,
  activityId: Int,
  /** Fen. */
  needMoney: Int,
  name: Lang,
  quality: Int,
  /** What one day pays. */
  rewards: Rewards,
});
