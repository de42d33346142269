import { Float, Int, Text, table } from '../core/table';

/** What the stars of the companions in a building add to its yield. */
export const InstallationStarAdditionConfigLO = table('InstallationStarAdditionConfigLO', {
  id: Int,
  /** The `type` of the building. */
  type: Text,
  /** The stars of all companions in the building together. */
  star: Int,
  /** The bonus as a fraction. */
  per: Float,
  stage: Int,
});
