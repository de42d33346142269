import { Attrs } from '../core/columns';
import { dict, Int, Text, table } from '../core/table';

/** Levels of the mastery of each type, rising. Experience is compared, not spent. */
export const MartialArtsMasteryConfigLO = table('MartialArtsMasteryConfigLO', {
  id: Int,
  type: Text,
  level: Int,
  needExp: Int,
  attrs: Attrs,
  skillTag2Lv: dict(Int),
});
