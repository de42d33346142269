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
  /** The condition from which on the name is written in the skin's manner, too. */
  nameConID: Text,
  /** The condition from which on the skin shows its effect in battle. */
  battleConId: Text,
  /** A stored battle that shows it. */
  reportId: Text,
  /** The attributes for the player once the skin is active, and those for the card that wears it. */
  activeValues: Attrs,
  wearValues: Attrs,
});
