import { constants, Int } from '../core/table';

/** Constants of the bargain. */
export const CutAKnifeValueConfigLO = constants('CutAKnifeValueConfigLO', {
  /** Between two chat cards. */
  CD_TIME_SECONDS: Int,
});
