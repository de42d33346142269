import { Int, Text, table } from '../core/table';

/** The frame and the corner sign of a skin; the id is its quality. */
export const MartialArtsSkinQualityConfigLO = table('MartialArtsSkinQualityConfigLO', {
  id: Int,
  kIcon: Text,
  sign: Text,
});
