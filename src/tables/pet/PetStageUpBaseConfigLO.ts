import { Attrs } from '../core/columns';
import { Int, list, table } from '../core/table';

/** Stars of companions by quality. */
export const PetStageUpBaseConfigLO = table('PetStageUpBaseConfigLO', {
  id: Int,
  quality: Int,
  stage: Int,
  /** The soul level that these stars belong to. */
  soulLevel: Int,
  fixedValues: Attrs,
  /** Levels of the companion's skills, in their order. */
  skillLvList: list(Int),
  /** Fragments for the next star. */
  costNum: Int,
});
