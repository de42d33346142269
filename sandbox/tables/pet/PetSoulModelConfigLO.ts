import { rows } from '#tables/core/TableWriter';
import { PetSoulModelConfigLO } from '#tables/pet/PetSoulModelConfigLO';
import { COMPANIONS, SOUL_QUALITY } from './companions';

export default rows(
  PetSoulModelConfigLO,
  COMPANIONS.filter(({ quality }) => quality >= SOUL_QUALITY).map(({ id, model }) => ({
    id,
    petConfigId: id,
    soulLevel: 6,
    model: model + 50,
  })),
);
