import { Cost, Int, table } from '../core/table';

/** The price of each passive slot that can be bought. */
export const SuperPetSkillSlotConfigLO = table('SuperPetSkillSlotConfigLO', {
  id: Int,
  costItemList: Cost,
});
