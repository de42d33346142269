import { Attrs, Ints } from '../core/columns';
import { Int, Lang, Rewards, table } from '../core/table';

/** The favour levels of each immortal, ascending. */
export const ImmortalLevelConfigLO = table('ImmortalLevelConfigLO', {
  id: Int,
  baseId: Int,
  level: Int,
  tolExp: Int,
  title: Lang,
  rewards: Rewards,
  /** Attributes that add up over all levels reached. */
  fixedValues: Attrs,
  /** Attributes that, like the privileges, replace those of lower levels. */
  subFixedValues: Attrs,
  privilegedIds: Ints,
  skillTagLv: Int,
});
