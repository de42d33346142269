import { Bool, Costs, Int, Lang, list, Text, table } from '../core/table';

/** Kinds of gemstones. */
export const GemstoneConfigLO = table('GemstoneConfigLO', {
  id: Int,
  type: Text,
  isDoubleAttr: Bool,
  attrBaseTypes: list(Text),
  styleBaseId: Int,
  costItems: Costs,
  gemName: Lang,
});
