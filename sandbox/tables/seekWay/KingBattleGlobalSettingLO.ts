import { values } from '#tables/core/TableWriter';
import { KingBattleGlobalSettingLO } from '#tables/seekWay/KingBattleGlobalSettingLO';
import { levelOf } from '../../functions/levels';

export default values(KingBattleGlobalSettingLO, {
  CONDITION_ID: `LEVEL_${levelOf('SEEK_WAY')}`,
  START_BET_INTERVAL: 60,
  START_FIGHT_INTERVAL: 360,
  CURRENCY_MIN: 100,
  WORSHIP_TIMES_LIMIT: 3,
  CURRENT_HOT_PARAM: 'KING_BATTLE:HOT',
  CURRENT_BET_PARAM: 'KING_BATTLE:BET_RATE',
  KING_BATTLE_RANK_SIZE: 512,
  BET_ICON: 'badge_猜',
  TOP_BTN_NAME: ['小组赛', '晋级赛', '巅峰赛'],
});
