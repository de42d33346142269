import { ui } from '../../functions/ui';
import { SEEK_POINTS } from './season';

export default [
  ui('SEEK_WAY', '问道', {
    emblem: 'mountain-road',
    type: 'LEFT_IN',
    sort: 302,
    currencyTypes: [`3_${SEEK_POINTS}_true`, '0_1_true'],
  }),
  ui('SEEK_WAY_RANK', '问道群英|积分', { emblem: 'podium-winner' }),
  ui('KING_BATTLE_RANK', '问道群英|巅峰', { emblem: 'hair-crown' }),
  ui('KING_BATTLE_HOT_RANK', '问道群英|人气', { emblem: 'hearts' }),
  ui('KING_BATTLE_BET_RANK', '问道群英|竞猜', { emblem: 'coins' }),
  ui('SEEKWAY_SCORE_REW', '问道奖励|积分', { emblem: 'podium-winner' }),
  ui('SEEKWAY_KINGBATTLE_RANK_REW', '问道奖励|巅峰', { emblem: 'hair-crown' }),
];
