import { Cost, Float, Int, list, Rewards, struct, table } from '../core/table';

/** Bargains, by activity id. */
export const CutAKnifeConfigLO = table('CutAKnifeConfigLO', {
  id: Int,
  originalPrice: Cost,
  /** The stages of the discount, each a fraction of the full price. */
  cutItems: list(struct('CutItem', { discount: Float })),
  /** Minutes for which a chat card lives. */
  duration: Int,
  rewards: Rewards,
});
