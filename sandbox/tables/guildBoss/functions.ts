import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('CORPS_BOSS', '帮派首领', { emblem: 'hooded-figure', level: levelOf('CORPS'), box: 'CORPS' }),
  ui('CORPS_BOSS_RANK_REWARD', '首领排行|排名奖励'),
];
