import { rows } from '#tables/core/TableWriter';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';

export default rows(
  MartialArtsZhaoShiQualityConfigLO,
  [1, 2, 3, 4, 5, 6].map((id) => ({
    id,
    kIcon: `img_common_pzk0${id}`,
    icon: `img_zs_pz${id}`,
    handbookIcon: `img_zs_pz${id}`,
  })),
);
