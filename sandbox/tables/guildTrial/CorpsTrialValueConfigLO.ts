import { values } from '#tables/core/TableWriter';
import { CorpsTrialValueConfigLO } from '#tables/guildTrial/CorpsTrialValueConfigLO';

export default values(CorpsTrialValueConfigLO, {
  FREE_TIMES: 3,
  BUY_TIMES_COSTS: '0_1_50,0_1_100,0_1_150',
  BUY_TIMES_MAX_LIMIT: 5,
  MAX_ASSISTANCE_TIMES: 5,
  MAX_BE_ASSIST_TIMES: 3,
  RANK_MAX_SIZE: 50,
});
