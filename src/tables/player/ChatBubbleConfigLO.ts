import { Attrs, GainWays, Jump } from '../core/columns';
import { Bool, Int, Lang, Text, table } from '../core/table';

/** Bubbles of chat lines. */
export const ChatBubbleConfigLO = table('ChatBubbleConfigLO', {
  id: Int,
  name: Lang,
  condition: Text,
  url: Text,
  bubbleUrl: Text,
  init: Bool,
  fixedValues: Attrs,
  sort: Int,
  quality: Int,
  Desc: Lang,
  lockDesc: Lang,
  rewardDesc: Lang,
  openFun: Jump,
  getWay: GainWays,
  type: Int,
  typeName: Lang,
});
