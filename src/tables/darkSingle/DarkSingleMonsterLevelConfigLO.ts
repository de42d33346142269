import { dict, Float, Int, table } from '../core/table';

/** How strong monsters are by their level. */
export const DarkSingleMonsterLevelConfigLO = table('DarkSingleMonsterLevelConfigLO', {
  id: Int,
  fixed: dict(Float),
  /** Spelt so in the data. */
  raido: Float,
});
