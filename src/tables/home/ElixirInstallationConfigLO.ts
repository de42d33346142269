import { Float, Int, table } from '../core/table';

/** What each level of the furnace saves. */
export const ElixirInstallationConfigLO = table('ElixirInstallationConfigLO', {
  /** The level of the furnace. */
  id: Int,
  /** The share of the time that is saved. */
  shortenMinutes: Float,
});
