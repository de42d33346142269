import { constants, Float, list, Text } from '../core/table';

/** Constants of power saving. */
export const PowerSavingValueConfigLO = constants('PowerSavingValueConfigLO', {
  /** Seconds after the start without power saving. */
  FIRST_NOT_TRIGGER_TIME: Float,
  /** The condition that opens power saving. */
  ISOPEN: Text,
  /** Seconds without a touch after which power saving begins, by how often it came already. */
  TIME_BY_TRIGGER_COUNT: list(Float),
});
