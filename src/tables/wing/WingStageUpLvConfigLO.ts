import { Attrs } from '../core/columns';
import { Costs, Int, table } from '../core/table';

/** The wing's stages, each of which caps its level. */
export const WingStageUpLvConfigLO = table('WingStageUpLvConfigLO', {
  id: Int,
  maxLevel: Int,
  /** The first is the stage's own; the others go with the level's attributes, in their order. */
  attributesByStage: Attrs,
  /** The cost of the next stage. */
  costs: Costs,
});
