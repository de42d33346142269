import { Attrs } from '../core/columns';
import { Bool, Int, Text, table } from '../core/table';

/** Other looks of a kind of martial art. */
export const MartialArtsSkinConfigLO = table('MartialArtsSkinConfigLO', {
  id: Int,
  baseId: Int,
  /** The look that the kind has anyway. */
  isInit: Bool,
  /** The stem of its pictures' names. */
  nameSpine: Text,
  /** From when on the name is written in its manner too. */
  nameConID: Text,
  wearValues: Attrs,
});
