import { Attrs, GainWays, Jump } from '../core/columns';
import { Bool, Int, Lang, Text, table } from '../core/table';

/** Frames of heads. */
export const IconOutLineConfigLO = table('IconOutLineConfigLO', {
  id: Int,
  name: Lang,
  url: Text,
  itemIcon: Text,
  quality: Int,
  condition: Text,
  init: Bool,
  openFun: Jump,
  getWay: GainWays,
  buff: Lang,
  fixedValues: Attrs,
  sort: Int,
  Desc: Lang,
  lockDesc: Lang,
  rewardDesc: Lang,
  typeName: Lang,
  type: Int,
});
