import { Int, Lang, Text, table } from '../core/table';

/** Figures that are put together from a body, a head and a weapon. */
export const ZhiWawaConfigLO = table('ZhiWawaConfigLO', {
  id: Int,
  name: Lang,
  /** A row of `ZhiWawaSkinConfigLO`. */
  head: Text,
  /** Its skeleton. */
  body: Text,
  /** Name of a `WeaponType`. */
  wuqi: Text,
});
