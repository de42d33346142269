import { GainWays, Jump } from '../core/columns';
import { Int, Lang, Reward, Text, table } from '../core/table';

/** Items of the bag. */
export const ItemConfigLO = table('ItemConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  url: Text,
  quality: Int,
  sort: Int,
  itemType: Text,
  useType: Text,
  useContent: Text,
  maxSelectNum: Int,
  sellPrice: Reward,
  gainType: GainWays,
  openFun: Jump,
});
