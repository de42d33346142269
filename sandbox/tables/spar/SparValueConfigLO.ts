import { values } from '#tables/core/TableWriter';
import { SparValueConfigLO } from '#tables/spar/SparValueConfigLO';

export default values(SparValueConfigLO, {
  CD_TIME_SECONDS: 60,
  SPAR_DAILY_LIMIT_TIME: 5,
  CHANNEL_ID: 1,
  SPAR_WIN_REWARD: '3_1_30',
  SPAR_FAIL_REWARD: '3_1_15',
});
