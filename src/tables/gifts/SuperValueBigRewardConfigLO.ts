import { Int, Lang, Rewards, table } from '../core/table';

/** What comes on top of the bundle of daily value gifts, by activity id. */
export const SuperValueBigRewardConfigLO = table('SuperValueBigRewardConfigLO', {
  id: Int,
  title: Lang,
  desc: Lang,
  rewards: Rewards,
});
