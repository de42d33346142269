import { rows } from '#tables/core/TableWriter';
import { PetLevelConfigLO } from '#tables/pet/PetLevelConfigLO';
import { baseAttrs, MAX_LEVEL, PET_QUALITIES, PetItem } from './companions';

export default rows(
  PetLevelConfigLO,
  PET_QUALITIES.flatMap((quality) =>
    Array.from({ length: MAX_LEVEL }, (_, index) => {
      const level = index + 1;
      return {
        id: quality * 1000 + level,
        quality,
        level,
        cost: level < MAX_LEVEL ? `2_${PetItem.WINE}_${2 * Math.ceil(level / 20)}` : '',
        attrs: baseAttrs(Math.ceil(level * (1 + (quality - 1) / 4))),
      };
    }),
  ),
);
