import { values } from '#tables/core/TableWriter';
import { EscortGlobalSettingLO } from '#tables/escort/EscortGlobalSettingLO';

export default values(EscortGlobalSettingLO, {
  INIT_ESCORT_COUNT: 3,
  INIT_ROB_COUNT: 5,
  DEUCE_MINUTE: 1,
  ROB_WIN_REWARDRADIO: 0.3,
  MAX_EVENT_SIZE: 50,
  RED_QUALITY: 5,
  ONE_KEY_ORANGE_COST: '0_1_30',
  SPEED_COST: '0_1_50',
  DOUBLE_REWARD_RADIO: 2,
  CHOOSE_DESC: '品质越高，镖银越丰厚，路途也越远，当心<color=#b23a2e>劫匪</color>',
});
