import { Int, Lang, table } from '../core/table';

/** The visitors who ask for fruits, by their quality. */
export const PlantOrderQualityConfigLO = table('PlantOrderQualityConfigLO', {
  id: Int,
  name: Lang,
});
