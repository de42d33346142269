import { dict, Float, Int, table } from '../core/table';

/** Values of monsters by the level of their block. */
export const HangMonsterLevelConfigLO = table('HangMonsterLevelConfigLO', {
  id: Int,
  fixed: dict(Float),
});
