import { rows } from '#tables/core/TableWriter';
import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';

const QUALITY_BY_STAR = [2, 3, 4, 5, 5, 6, 6, 6];

export default rows(
  MartialArtsStarQualityConfigLO,
  QUALITY_BY_STAR.map((quality, index) => ({ id: index + 1, quality })),
);
