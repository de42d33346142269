import { ui } from '../../functions/ui';

export default [
  ui('ABATTOIR', '修罗场', {
    emblem: 'oni',
    box: 'ARENA_ENTER',
    sort: 40,
    currencyTypes: ['0_1_true', '3_1_true'],
  }),
  // The red point with this function's own name belongs to the scene's own rewards.
  ui('ABATTOIR_DAILY', '修罗场奖励|每日', { emblem: 'sunrise', linkRedPointID: 'ABATTOIR_SEASON' }),
  ui('ABATTOIR_SEASON', '修罗场奖励|赛季', { emblem: 'bronze-cup' }),
];
