import { Int, table } from '../core/table';

/** The martial arts of which an up-star gift lets the player lock one. */
export const FundGiftBaseConfigLO = table('FundGiftBaseConfigLO', {
  id: Int,
  activityId: Int,
  baseId: Int,
});
