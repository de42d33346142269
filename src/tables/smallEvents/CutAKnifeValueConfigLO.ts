import { constants, Int } from '../core/table';

/** Constants of the bargain. */
export const CutAKnifeValueConfigLO = constants('CutAKnifeValueConfigLO', {
  /** Seconds between two chat cards. */
  CD_TIME_SECONDS: Int,
});
