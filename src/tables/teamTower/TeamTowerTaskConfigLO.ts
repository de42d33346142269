import { Bool, Int, Lang, Rewards, table } from '../core/table';

/** Victories of a season that pay. */
export const TeamTowerTaskConfigLO = table('TeamTowerTaskConfigLO', {
  id: Int,
  /** True: victories as the captain count, else those in the teams of others. */
  isCaptainId: Bool,
  times: Int,
  title: Lang,
  rewardList: Rewards,
});
