import { GainWays, Jump } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** Things without a table of their own; the id is their reward type, "_" and their code. */
export const RewardItemLO = table('RewardItemLO', {
  id: Text,
  name: Lang,
  desc: Lang,
  url: Text,
  quality: Int,
  gainType: GainWays,
  openFun: Jump,
});
