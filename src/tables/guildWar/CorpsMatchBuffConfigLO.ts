import { dict, Float, Int, table } from '../core/table';

/** What a fortress gives: by attribute, shares in the first map and amounts in the second. */
export const CorpsMatchBuffConfigLO = table('CorpsMatchBuffConfigLO', {
  id: Int,
  unitValueMap: dict(Float),
  unitRateMap: dict(Float),
});
