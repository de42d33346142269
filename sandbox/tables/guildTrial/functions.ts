import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('CORPS_TRIAL', '帮派试炼', { emblem: 'high-kick', level: levelOf('CORPS'), box: 'CORPS' }),
  ui('CORPS_TRIAL_RANKING', '帮派排行|伤害榜', { emblem: 'podium-winner' }),
  ui('CORPS_TRIAL_RANK_REWARD', '帮派排行|排名奖励'),
];
