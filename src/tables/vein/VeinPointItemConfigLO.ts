import { Float, Int, table } from '../core/table';

/** The kinds of elixirs, by their item id. */
export const VeinPointItemConfigLO = table('VeinPointItemConfigLO', {
  id: Int,
  /** The chance that a strike succeeds. */
  rate: Float,
  /** The item into which the elixir is composed; 0 for the best one. */
  itemId: Int,
  /** The level of the acupoints that it serves. */
  level: Int,
});
