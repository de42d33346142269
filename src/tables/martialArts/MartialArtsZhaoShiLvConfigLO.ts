import { Attrs } from '../core/columns';
import { Costs, Int, table } from '../core/table';

/** Levels of moves; all moves of one quality share them. */
export const MartialArtsZhaoShiLvConfigLO = table('MartialArtsZhaoShiLvConfigLO', {
  id: Int,
  quality: Int,
  level: Int,
  attrs: Attrs,
  /** The cost of the step from this level to the next. */
  costItems: Costs,
});
