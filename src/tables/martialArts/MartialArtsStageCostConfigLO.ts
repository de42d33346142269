import { Attrs } from '../core/columns';
import { Costs, Int, table } from '../core/table';

/** Stages of martial arts. */
export const MartialArtsStageCostConfigLO = table('MartialArtsStageCostConfigLO', {
  id: Int,
  levelLimit: Int,
  costs: Costs,
  fixedValues: Attrs,
});
