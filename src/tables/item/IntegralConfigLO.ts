import { GainWays, Jump } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** Points of the game's modes. */
export const IntegralConfigLO = table('IntegralConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  url: Text,
  quality: Int,
  gainType: GainWays,
  openFun: Jump,
  limit: Int,
});
