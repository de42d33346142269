import { Float, Int, table } from '../core/table';

/** The bands of each type of aptitude, from the lowest on. */
export const SuperPetIntelligenceConfigLO = table('SuperPetIntelligenceConfigLO', {
  id: Int,
  type: Int,
  min: Int,
  max: Int,
  rate: Float,
  stage: Int,
});
