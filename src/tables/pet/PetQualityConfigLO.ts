import { Int, Lang, Text, table } from '../core/table';

/** Qualities as companions name and show them. The id is the quality; the odd spelling is given. */
export const PetQualityConfigLO = table('PetQualityConfigLO', {
  id: Int,
  name: Lang,
  nameStorkeColor: Text,
  nameBgImg: Text,
});
