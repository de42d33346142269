import { Attrs } from '../core/columns';
import { Cost, Int, Lang, table } from '../core/table';

/** Soul levels by kind of companion. */
export const PetSoulLevelConfigLO = table('PetSoulLevelConfigLO', {
  id: Int,
  /** The kind of companion. */
  petId: Int,
  quality: Int,
  level: Int,
  fixedValues: Attrs,
  /** The cost of reaching this level. */
  costs: Cost,
  resetCosts: Cost,
  iconDesc: Lang,
});
