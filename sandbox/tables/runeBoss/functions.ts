import { ui } from '../../functions/ui';

export default [
  ui('RUNE_BOSS', '符阵首领', { emblem: 'rune-stone', box: 'GAMEPLAY_LIST' }),
  ui('RUNE_BOSS_DAILY_REW', '今日排名'),
];
