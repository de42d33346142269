import { values } from '#tables/core/TableWriter';
import { SeekWayValueConfigLO } from '#tables/seekWay/SeekWayValueConfigLO';
import { levelOf } from '../../functions/levels';
import { SEEK_POINTS } from './season';

export default values(SeekWayValueConfigLO, {
  OPEN_CONDITION: `LEVEL_${levelOf('SEEK_WAY')}`,
  DAILY_FREE_CHALLENGE_TIMES: 5,
  DAILY_REFRESH_TIMES: 3,
  MAX_BUY_ATTACK_TIMES: 5,
  MAX_BUY_REFRESH_TIMES: 10,
  SEEK_WAY_IGNORE_TIMES: 10,
  BATTLE_RECORD_LIMIT: 30,
  PERVIEW_REWARD: `204_8_1,0_1_5000,2_1401_20,3_${SEEK_POINTS}_5000,2_1003_2`,
});
