import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { values } from '#tables/core/TableWriter';
import { AMBUSH, KILL_NOTICES } from './convoys';

/** The road never closes here, so that a player always finds somebody on it. */
export default values(GuardConfigValueLO, {
  DAILY_OPEN_HOURS: 0,
  DAILY_END_HOURS: 24,
  JOIN_COPRS_MIN_TIME: 0,
  SUMMON_CD_MINUTE: 5,
  GUARD_MAX_TIMES: 6,
  CHALLENGE_COST: `4_${AMBUSH}_1`,
  CHALLENGE_COST_CURRENCYS: [`4_${AMBUSH}_true`],
  DEUCE_MINUTE: 2,
  FACE_SLAPPING_CONDITION: '',
  KILL_2_POST_ID: [...KILL_NOTICES],
  PERVIEW_REWARD: '0_1_1200,2_1103_60,2_1102_25,0_0_380000',
  QUALIFICATION_SIZE: 30,
  REFRESH_COST: '0_1_30',
});
