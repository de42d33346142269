import { Attrs } from '../core/columns';
import { dict, Int, Lang, Text, table } from '../core/table';

/** What `num` deployed cards of one type bring, from a level of its mastery on. */
export const MartialArtsResonanceConfigLO = table('MartialArtsResonanceConfigLO', {
  id: Int,
  type: Text,
  num: Int,
  masteryLv: Int,
  name: Lang,
  attrs: Attrs,
  skillTags2Lv: dict(Int),
});
