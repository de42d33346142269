import { Attrs } from '../core/columns';
import { Costs, dict, Float, Int, Text, table } from '../core/table';
import { CardCosts } from './columns';

/** Stars of martial arts, one row for each kind and star. */
export const MartialArtsStarConfigLO = table('MartialArtsStarConfigLO', {
  id: Int,
  baseId: Int,
  star: Int,
  maxLevel: Int,
  upStarCosts: CardCosts,
  costs: Costs,
  fixedValues: Attrs,
  growthRate: Attrs,
  handbookValues: Attrs,
  /** Two numbers a,b: the damage rate becomes rate × (1 + a) + b. */
  queotiety: Text,
  /** Milliseconds. */
  cd: Int,
  costMp: Float,
  skillTag2Lv: dict(Int),
  odd: Float,
});
