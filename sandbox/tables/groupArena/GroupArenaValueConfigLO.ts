import { values } from '#tables/core/TableWriter';
import { GroupArenaValueConfigLO } from '#tables/groupArena/GroupArenaValueConfigLO';
import { levelOf } from '../../functions/levels';
import { LEAGUE_CARD, LEAGUE_CARD_GOODS } from './league';

export default values(GroupArenaValueConfigLO, {
  OPEN_CONDITION_ID: `LEVEL_${levelOf('GROUP_ARENA')}`,
  FREE_REFRESH: 3,
  TOTAL_REFRESH: 20,
  REFRESH_COSTS: '0_1_20',
  CHALLENGE_COSTS: `2_${LEAGUE_CARD}_1`,
  WORSHIP_LIMIT: 1,
  GROUP_ARENA_IGNORE_TIMES: 10,
  BUY_ITEMS_ID: LEAGUE_CARD_GOODS,
  GROUP_ARENA_DESC:
    '每周一分组，同组争锋。<br/>战胜对手赢得积分，守擂失利则失去积分。<br/>周日晚结算：名列前茅者晋级，垫底者降级。',
  SENIOR_RANK_NAME: '至尊榜',
  SENIOR_RANK_DESC: '最高一阶的高手方可登上至尊榜',
});
