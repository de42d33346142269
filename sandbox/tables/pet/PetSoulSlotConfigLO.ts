import { rows } from '#tables/core/TableWriter';
import { PetSoulSlotConfigLO } from '#tables/pet/PetSoulSlotConfigLO';
import { MAX_SOUL_LEVEL } from './companions';

/** No window chooses the passive for a new place, so a soul stops before it: it is the last level. */
export default rows(PetSoulSlotConfigLO, [{ id: 1, soulLevel: MAX_SOUL_LEVEL }]);
