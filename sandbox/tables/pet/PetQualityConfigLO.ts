import { Ink, mix, QUALITY_COLORS } from '#sandbox/art/palette';
import { rows } from '#tables/core/TableWriter';
import { PetQualityConfigLO } from '#tables/pet/PetQualityConfigLO';

export default rows(
  PetQualityConfigLO,
  ['寻常', '优秀', '卓越', '传奇', '无双'].map((name, index) => ({
    id: index + 1,
    name,
    nameStorkeColor: mix(QUALITY_COLORS[index + 1] ?? Ink.ink, Ink.ink, 0.7),
    nameBgImg: `img_biaoti_0${index + 1}`,
  })),
);
