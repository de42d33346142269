import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('CORPS_BOSS', '帮派首领', { emblem: 'ogre', level: levelOf('CORPS'), box: 'CORPS' }),
  ui('CORPS_BOSS_RANK_REWARD', '首领排行|排名奖励'),
];
