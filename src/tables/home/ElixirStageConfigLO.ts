import { Int, Lang, table } from '../core/table';

/** Groups of recipes. */
export const ElixirStageConfigLO = table('ElixirStageConfigLO', {
  id: Int,
  name: Lang,
});
