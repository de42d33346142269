import { Attrs } from '../core/columns';
import { Bool, Costs, dict, Int, table } from '../core/table';

/** Levels of camps. */
export const MartialArtsCampLevelConfigLO = table('MartialArtsCampLevelConfigLO', {
  id: Int,
  baseId: Int,
  level: Int,
  costItems: Costs,
  fixedValues: Attrs,
  fixedValuesRate: Attrs,
  /** The rates as players see them. */
  fixedValuesRate1: Attrs,
  skillTag2Lv: dict(Int),
  isBanner: Bool,
  isBannerSpine: Bool,
  isNameSpine: Bool,
  isCampIcon: Bool,
  isSpine: Bool,
});
