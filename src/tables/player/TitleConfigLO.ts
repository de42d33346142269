import { Attrs, GainWays, Jump } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** Titles of players. */
export const TitleConfigLO = table('TitleConfigLO', {
  id: Int,
  name: Lang,
  condition: Text,
  expireTime: Int,
  url: Text,
  rewardIcon: Text,
  fixedValues: Attrs,
  sort: Int,
  quality: Int,
  Desc: Lang,
  lockDesc: Lang,
  rewardDesc: Lang,
  openFun: Jump,
  getWay: GainWays,
  type: Int,
});
