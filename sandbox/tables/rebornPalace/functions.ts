import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('REBORN_PALACE', '轮回殿', { emblem: 'pagoda', type: 'LEFT_IN', sort: 304 }),
  ui('REBORN_PALACE_TASK', '宝塔', { emblem: 'pagoda', level: levelOf('REBORN_PALACE'), box: 'REBORN_PALACE' }),
  ui('REBORN_PALACE_GIFT', '礼包', { emblem: 'prayer-beads', level: levelOf('REBORN_PALACE'), box: 'REBORN_PALACE' }),
];
