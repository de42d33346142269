import { rows } from '#tables/core/TableWriter';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';

export default rows(
  MartialArtsStageCostConfigLO,
  Array.from({ length: 11 }, (_, index) => ({
    id: index + 1,
    levelLimit: 10 * (index + 1),
    costs: `2_1102_${5 * (index + 1)}`,
  })),
);
