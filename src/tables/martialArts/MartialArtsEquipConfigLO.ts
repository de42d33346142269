import { Attrs } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** Equipment of martial arts. */
export const MartialArtsEquipConfigLO = table('MartialArtsEquipConfigLO', {
  id: Int,
  name: Lang,
  icon: Text,
  desc: Lang,
  quality: Int,
  type: Int,
  martialArtsType: Text,
  suit: Int,
  fixedValues: Attrs,
  nextEquipId: Int,
});
