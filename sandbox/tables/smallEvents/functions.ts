import { ui } from '../../functions/ui';

export default [
  ui('ZERO_BUY', '零元购', { emblem: 'pay-money', type: 'RIGHT_IN', sort: 30 }),
  ui('RISE_STEADILY', '步步高升', { emblem: 'stairs-goal', type: 'RIGHT_IN', sort: 32 }),
  ui('SUPER_WHEEL', '翡翠转盘', { emblem: 'emerald', type: 'LEFT_IN', sort: 402 }),
  ui('LUCKY_WHEEL', '幸运转盘', { emblem: 'cartwheel', type: 'LEFT_IN', sort: 403 }),
  ui('TIGER_MACHINE', '百宝机', { emblem: 'lever', type: 'LEFT_IN', sort: 404 }),
  ui('CUT_AKNIFE', '砍一刀', { emblem: 'sparkling-sabre', type: 'LEFT_IN', sort: 405 }),
  // Without a condition a cat comes with its building in the homestead.
  ui('FORTUNE_CAT', '来财小宠', { emblem: 'cat' }),
  ui('FORTUNE_CAT_FESTIVAL', '纳福小宠', { emblem: 'feline' }),
];
