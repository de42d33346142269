import { Attrs } from '../core/columns';
import { Int, table } from '../core/table';

/** Gear with fixed values, as rewards name it. */
export const EquipFixedConfigLO = table('EquipFixedConfigLO', {
  id: Int,
  equipType: Int,
  quality: Int,
  equipAttrs: Attrs,
  equipLv: Int,
  equipRates1: Attrs,
  equipRates2: Attrs,
});
