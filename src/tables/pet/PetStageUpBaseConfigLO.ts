import { Attrs } from '../core/columns';
import { Int, list, table } from '../core/table';

/** Stars of companions by quality. */
export const PetStageUpBaseConfigLO = table('PetStageUpBaseConfigLO', {
  id: Int,
  quality: Int,
  stage: Int,
  fixedValues: Attrs,
  /** Levels of the companion's skills, in their order. */
  skillLvList: list(Int),
  costNum: Int,
});
