import { Costs, Int, Lang, Rewards, table } from '../core/table';

/** What the stores sell. Without a price it is free. */
export const LimitStoreBuyConfigLO = table('LimitStoreBuyConfigLO', {
  id: Int,
  /** The store. */
  baseId: Int,
  name: Lang,
  costItems: Costs,
  rewards: Rewards,
  /** 0: no such limit; -1: none at all. */
  dailyLimit: Int,
  totalLimit: Int,
});
