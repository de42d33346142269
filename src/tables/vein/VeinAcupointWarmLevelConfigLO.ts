import { Cost, Float, Int, table } from '../core/table';

/** The warm levels of each acupoint. */
export const VeinAcupointWarmLevelConfigLO = table('VeinAcupointWarmLevelConfigLO', {
  id: Int,
  acupointId: Int,
  level: Int,
  /** QJ points. */
  point: Int,
  /** The warm value that completes the level. */
  addRate: Float,
  costItem: Cost,
});
