import { values } from '#tables/core/TableWriter';
import { FamousConfigSettingLO } from '#tables/famousBoss/FamousConfigSettingLO';
import { levelOf } from '../../functions/levels';
import { START_HOUR } from './invasion';

export default values(FamousConfigSettingLO, {
  START_CRON: `0 0 ${START_HOUR} * * ?`,
  FAMOUS_BOSS_PREPARE_TIME: 5,
  BOSS_ATTACK_TIMES: 3,
  ATTACK_PLAYER_TIMES: 5,
  PLAYER_DEFEND_CD: 60_000,
  BOSS_ATTACK_PHASE_TIME: [5, 10, 20],
  BOSS_ATTACK_PHASE_RATE: [1, 1.2, 1.5, 2],
  AUCTION_DELAY_TIME_MINUTE: 5,
  OPEN_FAMOUS: `LEVEL_${levelOf('FAMOUS_BOSS')}`,
  OPEN_TIPS: `天魔尚未现身，每日${START_HOUR}:00开启`,
  TOFACE_PREVIEW_REWARDS: '2_1602_1,2_1202_1,2_1604_1,2_1401_5,0_1_500,0_0_2000000',
  FAMOUS_BOSS_CHANNEL_ID: 1,
});
