import { Attrs } from '../core/columns';
import { dict, Int, Lang, table } from '../core/table';

/** What `num` pieces of a suit give the card that wears them. */
export const MartialArtsEquipSuitConfigLO = table('MartialArtsEquipSuitConfigLO', {
  id: Int,
  suit: Int,
  num: Int,
  name: Lang,
  fixedValues: Attrs,
  /** Shares of the card's own attributes. */
  fixedValuesRate: Attrs,
  /** Levels by the tag of a skill. */
  skillIds: dict(Int),
});
