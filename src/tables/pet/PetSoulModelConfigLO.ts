import { Figure } from '../core/columns';
import { Int, table } from '../core/table';

/** The figures that companions take on with their soul level. */
export const PetSoulModelConfigLO = table('PetSoulModelConfigLO', {
  id: Int,
  petConfigId: Int,
  soulLevel: Int,
  model: Figure,
});
