import { rows } from '#tables/core/TableWriter';
import { MartialArtsGalleryConfigLO } from '#tables/martialArts/MartialArtsGalleryConfigLO';

const NAMES = ['初窥门径', '略有小成', '驾轻就熟', '融会贯通', '炉火纯青', '出类拔萃', '登峰造极', '返璞归真'];

export default rows(
  MartialArtsGalleryConfigLO,
  NAMES.map((name, index) => ({
    id: index + 1,
    name,
    exp: 50 * (index + 1) ** 2,
    rewards: `0_1_${50 * (index + 1)},2_1921_${40 * (index + 1)},2_${index < 3 ? 1902 : 1903}_1`,
  })),
);
