import { Jump } from '../core/columns';
import { constants, Int } from '../core/table';

export const EvilValleyValueConfigLO = constants('EvilValleyValueConfigLO', {
  /** The kind of stamina that battles and sweeps cost. */
  VITALITY_ID: Int,
  /** Where its shop is; may be empty. */
  MALL_EXEUNIT: Jump,
});
