import { Attrs } from '../core/columns';
import { Int, table } from '../core/table';

/** The whole bonus of a stage, by quality and slot. */
export const MartialArtsEquipStageFixedValueConfigLO = table('MartialArtsEquipStageFixedValueConfigLO', {
  id: Int,
  quality: Int,
  stage: Int,
  type: Int,
  fixedValues: Attrs,
});
