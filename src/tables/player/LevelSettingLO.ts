import { Attrs } from '../core/columns';
import { dict, Float, Int, table } from '../core/table';

/** The player's levels. */
export const LevelSettingLO = table('LevelSettingLO', {
  id: Int,
  exp: Float,
  fixedValues: Attrs,
  /** Coefficients of the fight power. */
  fightRation: dict(Float),
});
