import { Attrs } from '../core/columns';
import { Bool, Costs, Int, Lang, Text, table } from '../core/table';

/** Other looks of a kind of martial art. One with only a condition is activated by the server. */
export const MartialArtsSkinConfigLO = table('MartialArtsSkinConfigLO', {
  id: Int,
  baseId: Int,
  name: Lang,
  quality: Int,
  free: Bool,
  conditionId: Text,
  activeCosts: Costs,
  /** The look that the kind has anyway. */
  isInit: Bool,
  /** The stem of its pictures' names. */
  nameSpine: Text,
  /** From when on the name is written in its manner too. */
  nameConID: Text,
  /** From when on it has its effect in battle. */
  battleConId: Text,
  /** A stored battle that shows it. */
  reportId: Text,
  /** For the player once it is active, and for the card that wears it. */
  activeValues: Attrs,
  wearValues: Attrs,
});
