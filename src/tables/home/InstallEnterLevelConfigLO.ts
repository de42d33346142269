import { Int, table } from '../core/table';

/** How many companions can work in a building, by its level. */
export const InstallEnterLevelConfigLO = table('InstallEnterLevelConfigLO', {
  id: Int,
  /** The kind of building. */
  baseId: Int,
  level: Int,
  /** Places in all, not only those that this level adds. */
  amount: Int,
});
