import { rows } from '#tables/core/TableWriter';
import { PetSuccinctConfigLO } from '#tables/pet/PetSuccinctConfigLO';
import { PET_QUALITIES, PetItem } from './companions';

export default rows(
  PetSuccinctConfigLO,
  PET_QUALITIES.flatMap((quality) =>
    Array.from({ length: 8 }, (_, lockNumber) => {
      const wash = `2_${PetItem.WASH}_${quality * (lockNumber + 1)}`;
      const costItems = lockNumber > 0 ? `${wash},2_${PetItem.WASH_LOCK}_${lockNumber}` : wash;
      return { id: quality * 10 + lockNumber, quality, lockNumber, costItems };
    }),
  ),
);
