import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';

const level = levelOf('CORPS_MATCH');

export default [
  ui('CORPS_MATCH', '帮派挑战赛', { emblem: 'crossed-swords', type: 'SWIPER_LEFT', sort: 40 }),
  ui('CORPS_MATCH_RANKING', '挑战赛排行|帮派', { level }),
  ui('CORPS_MATCH_REWARD', '挑战赛奖励|对局', { emblem: 'crossed-swords', level }),
  ui('CORPS_MATCH_RANK_REWARD', '挑战赛奖励|排名', { emblem: 'podium-winner', level }),
  ui('CORPS_MATCH_ACHIEVE_REWARD', '挑战赛奖励|个人', { emblem: 'person', level }),
  ui('CORPS_MATCH_CORPS_ACHIEVE_REWARD', '挑战赛奖励|帮派', { emblem: 'tattered-banner', level }),
];
