import { rows } from '#tables/core/TableWriter';
import { PetSoulSlotConfigLO } from '#tables/pet/PetSoulSlotConfigLO';
import { SOUL_PASSIVE_LEVELS } from './companions';

export default rows(
  PetSoulSlotConfigLO,
  SOUL_PASSIVE_LEVELS.map((soulLevel, index) => ({ id: index + 1, soulLevel })),
);
