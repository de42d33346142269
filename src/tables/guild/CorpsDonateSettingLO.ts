import { Costs, Int, Lang, Rewards, table } from '../core/table';

/** What members may give to their guild, and how often in a day. */
export const CorpsDonateSettingLO = table('CorpsDonateSettingLO', {
  id: Int,
  title: Lang,
  timesLimit: Int,
  costItems: Costs,
  rewards: Rewards,
});
