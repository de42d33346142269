import { rows } from '#tables/core/TableWriter';
import { MartialArtsSkinQualityConfigLO } from '#tables/martialArts/MartialArtsSkinQualityConfigLO';

export default rows(MartialArtsSkinQualityConfigLO, [
  { id: 2, kIcon: 'art_frame_2' },
  { id: 3, kIcon: 'art_frame_3', sign: 'seal_雅致' },
  { id: 4, kIcon: 'art_frame_4', sign: 'seal_珍藏' },
  { id: 5, kIcon: 'art_frame_5', sign: 'seal_典藏' },
]);
