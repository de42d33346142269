import { Attrs } from '../core/columns';
import { Bool, Costs, Int, list, struct, Text, table } from '../core/table';

/** Levels of the attributes that camps grant. */
export const MartialArtsCampAttrConfigLO = table('MartialArtsCampAttrConfigLO', {
  id: Int,
  baseId: Int,
  level: Int,
  costItems: Costs,
  activeMaCost: list(struct('MartialArtsCost', { self: Bool, star: Int, count: Int, baseId: Int, type: Text })),
  fixedValues: Attrs,
  fixedValuesRate: Attrs,
  fixedValuesRate1: Attrs,
});
