import { Int, Lang, list, Text, table } from '../core/table';

/** Camps of martial arts. */
export const MartialArtsCampConfigLO = table('MartialArtsCampConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  icon: Text,
  campAttrIds: list(Int),
  skillColor: Text,
  moreColor: Text,
  nameSpine: Text,
});
