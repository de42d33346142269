import { rows } from '#tables/core/TableWriter';
import { MartialArtsZhaoShiSlotConfigLO } from '#tables/martialArts/MartialArtsZhaoShiSlotConfigLO';

export default rows(
  MartialArtsZhaoShiSlotConfigLO,
  [3, 6, 9].map((unlockStar, index) => ({ id: index + 1, unlockStar })),
);
