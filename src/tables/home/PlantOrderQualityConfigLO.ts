import { Int, Lang, table } from '../core/table';

/** Who asks for fruits. */
export const PlantOrderQualityConfigLO = table('PlantOrderQualityConfigLO', {
  id: Int,
  name: Lang,
});
