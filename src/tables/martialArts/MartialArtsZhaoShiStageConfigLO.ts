import { Attrs } from '../core/columns';
import { Costs, dict, Float, Int, table } from '../core/table';

/** Stages of moves. */
export const MartialArtsZhaoShiStageConfigLO = table('MartialArtsZhaoShiStageConfigLO', {
  id: Int,
  baseId: Int,
  stage: Int,
  attrs: Attrs,
  skillTag2Lv: dict(Int),
  costItems: Costs,
  /** Fight power while a deployed martial art wears the move. */
  fight: Float,
});
