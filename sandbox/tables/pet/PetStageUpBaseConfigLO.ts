import { rows } from '#tables/core/TableWriter';
import { PetStageUpBaseConfigLO } from '#tables/pet/PetStageUpBaseConfigLO';
import { baseAttrs, MAX_STAR, PET_QUALITIES } from './companions';

export default rows(
  PetStageUpBaseConfigLO,
  PET_QUALITIES.flatMap((quality) =>
    Array.from({ length: MAX_STAR }, (_, index) => {
      const stage = index + 1;
      return {
        id: quality * 100 + stage,
        quality,
        stage,
        fixedValues: baseAttrs(2 * quality * stage),
        skillLvList: [Math.ceil(stage / 2), 1, Math.ceil(stage / 4)],
        costNum: stage < MAX_STAR ? 10 * stage : 0,
      };
    }),
  ),
);
