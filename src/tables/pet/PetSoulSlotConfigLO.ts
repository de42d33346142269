import { Int, table } from '../core/table';

/** The soul levels that open a place for a passive. */
export const PetSoulSlotConfigLO = table('PetSoulSlotConfigLO', { id: Int, soulLevel: Int });
