import { Int, Text, table } from '../core/table';

/** Kinds of martial arts that can take a side; the id is the kind. */
export const MartialArtsCampBaseConfigLO = table('MartialArtsCampBaseConfigLO', {
  id: Int,
  /** The camp to which the kind belongs. */
  campBaseId: Int,
  openStar: Int,
  campConditionId: Text,
  /** A stored battle that shows the kind at work. */
  reportId: Text,
  /** The stem of its pictures' names. */
  nameSpine: Text,
});
