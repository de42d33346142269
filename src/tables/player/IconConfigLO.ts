import { Attrs, GainWays, Jump } from '../core/columns';
import { Bool, Int, Lang, Text, table } from '../core/table';

/** Heads of players. */
export const IconConfigLO = table('IconConfigLO', {
  id: Int,
  boundary: Int,
  name: Lang,
  url: Text,
  quality: Int,
  /** Whether the head comes with a figure. */
  init: Bool,
  condition: Text,
  noWay: Bool,
  openFun: Jump,
  getWay: GainWays,
  fixedValues: Attrs,
  sort: Int,
  Desc: Lang,
  lockDesc: Lang,
  rewardDesc: Lang,
  typeName: Lang,
  type: Int,
  job: Int,
});
