import { Int, Text, table } from '../core/table';

/** Kinds of martial arts that can take a side; the id is the kind. */
export const MartialArtsCampBaseConfigLO = table('MartialArtsCampBaseConfigLO', {
  id: Int,
  /** The stem of its pictures' names. */
  nameSpine: Text,
});
