import { Float, Int, table } from '../core/table';

/** The kinds of elixirs, by their item id. */
export const VeinPointItemConfigLO = table('VeinPointItemConfigLO', {
  id: Int,
  /** The chance of a strike. */
  rate: Float,
  /** What it is composed into; 0 for the best. */
  itemId: Int,
  /** Of the acupoints that it serves. */
  level: Int,
});
