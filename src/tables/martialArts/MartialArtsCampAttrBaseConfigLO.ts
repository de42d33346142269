import { Int, Lang, Text, table } from '../core/table';

/** Attributes that camps grant. */
export const MartialArtsCampAttrBaseConfigLO = table('MartialArtsCampAttrBaseConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  nameIcon: Text,
});
