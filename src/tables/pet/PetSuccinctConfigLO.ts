import { Costs, Int, table } from '../core/table';

/** The price of washing a companion's passives, by how many of them are locked. */
export const PetSuccinctConfigLO = table('PetSuccinctConfigLO', {
  id: Int,
  quality: Int,
  lockNumber: Int,
  /** The wash, then the locks. */
  costItems: Costs,
});
