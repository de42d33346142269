import { Attrs, GainWays } from '../core/columns';
import { Costs, Int, Lang, Text, table } from '../core/table';

/** Materials of cultivation. */
export const CultivationMaterialConfigLO = table('CultivationMaterialConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  icon: Text,
  quality: Int,
  gainType: GainWays,
  attrs: Attrs,
  composeCosts: Costs,
  costs: Costs,
});
