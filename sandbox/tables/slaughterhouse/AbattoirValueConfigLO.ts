import { values } from '#tables/core/TableWriter';
import { AbattoirValueConfigLO } from '#tables/slaughterhouse/AbattoirValueConfigLO';
import { ABATTOIR_TRY } from './slaughterhouse';

export default values(AbattoirValueConfigLO, {
  CHALLENGE_COST: `4_${ABATTOIR_TRY}_1`,
  REFRESH_COST: '0_0_5000',
  REFRESH_LIMIT: 10,
  OPPONENT_SIZE: 6,
  ABATTOIR_IGNORE_TIMES: 10,
  MAX_RECORD_SIZE: 50,
  MALL_ID: 'MALL_ARENA',
});
