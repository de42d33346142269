import { Int, Lang, Text, table } from '../core/table';

/** The acupoints of all meridians. */
export const VeinAcupointConfigLO = table('VeinAcupointConfigLO', {
  id: Int,
  name: Lang,
  /** The attribute that warming raises; spelled so in the data. */
  warmFixeValue: Text,
  /** The acupoint before it; -1 for the first of a meridian. */
  lastVeinPointId: Int,
});
