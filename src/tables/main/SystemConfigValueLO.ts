import { Ints } from '../core/columns';
import { constants, dict } from '../core/table';

/** Constants of the whole game. */
export const SystemConfigValueLO = constants('SystemConfigValueLO', {
  /** Currencies that can stand in for one, by its code. */
  CURRENCY_GOLD_TYPES: dict(Ints),
});
