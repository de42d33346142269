import { Attrs, Ints } from '../core/columns';
import { Bool, Cost, Costs, dict, Int, table } from '../core/table';

/** The tiers of each line of cultivation, rising. A row's materials and costs lead to the next. */
export const CultivationTierConfigLO = table('CultivationTierConfigLO', {
  id: Int,
  /** The line: the `cultivateId` of a kind of martial art. */
  maId: Int,
  level: Int,
  /** One entry for each slot. */
  needMaterial: Ints,
  upLevelCosts: Cost,
  /** Cards of the same kind, of exactly `needStar`. */
  costIdentityAmount: Int,
  needStar: Int,
  /** What the card has while it is at this tier; the attributes of lower tiers don't add up. */
  attrs: Attrs,
  addRate: Attrs,
  skillTag2Lv: dict(Int),
  /** Marks a milestone of the preview. */
  dot: Bool,
  backCosts: Costs,
});
