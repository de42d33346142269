import { values } from '#tables/core/TableWriter';
import { FightingPlatformGlobalSettingLO } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { CONTESTANTS } from './season';

export default values(FightingPlatformGlobalSettingLO, {
  GROUP_FIGHTING_GLORY_RANK_SIZE: CONTESTANTS,
  CURRENCY_MIN: 100,
  START_FIGHT_INTERVAL: 240,
  START_BET_INTERVAL: 300,
  SHOW_RESULT_INTERVAL: 180,
  CURRENT_BET_PARAM_WIN: 3,
  CURRENT_BET_PARAM_FAIL: 0.5,
  BET_ICON: 'badge_猜',
  SHOP_ID: 'MALL_FightingPlatform',
});
