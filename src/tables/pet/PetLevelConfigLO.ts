import { Attrs } from '../core/columns';
import { Cost, dict, Int, list, table } from '../core/table';

/** Levels of companions by quality. */
export const PetLevelConfigLO = table('PetLevelConfigLO', {
  id: Int,
  petId: Int,
  quality: Int,
  level: Int,
  /** The cost of the next level; the last has none. */
  cost: Cost,
  attrs: Attrs,
  skillLvList: list(Int),
  skillId2Lv: dict(Int),
});
