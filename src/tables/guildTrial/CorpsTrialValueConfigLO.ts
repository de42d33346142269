import { Costs, constants, Int } from '../core/table';

/** The constants of the guild's trial. All counts are a day's. */
export const CorpsTrialValueConfigLO = constants('CorpsTrialValueConfigLO', {
  FREE_TIMES: Int,
  /** One cost for each further challenge; the last one holds for all beyond it. */
  BUY_TIMES_COSTS: Costs,
  BUY_TIMES_MAX_LIMIT: Int,
  MAX_ASSISTANCE_TIMES: Int,
  MAX_BE_ASSIST_TIMES: Int,
  /** How long a ranking may be whose length is not known yet. */
  RANK_MAX_SIZE: Int,
});
