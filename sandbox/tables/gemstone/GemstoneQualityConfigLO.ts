import { rows } from '#tables/core/TableWriter';
import { GemstoneQualityConfigLO } from '#tables/gemstone/GemstoneQualityConfigLO';

export default rows(
  GemstoneQualityConfigLO,
  [1, 2, 3, 4, 5, 6].map((id) => ({ id, icon: `img_common_ypzk0${id + 1}` })),
);
