import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';
import { DICE } from './activities';

const level = levelOf('RICH_MAN_BOX');
const BOARD = { level, box: 'RICH_MAN_BOX', currencyTypes: ['0_1_true', `2_${DICE}_true`] };

export default [
  ui('RICH_MAN_BOX', '云游四方', { emblem: 'rolling-dices', type: 'LEFT_IN', sort: 401 }),
  ui('RICH_MAN', '云游四方|云游', { ...BOARD, emblem: 'rolling-dices', sort: 10 }),
  ui('RICH_MAN_DARE', '周游之礼|周游', { ...BOARD, emblem: 'hair-crown', sort: 20 }),
  ui('RICH_MAN_LIMIT_EXCHANGE', '四方风物|风物', { ...BOARD, emblem: 'swap-bag', sort: 40 }),
  ui('RICH_MAN_NORMAL_ACCUMULATE', '云游累充|累充', { ...BOARD, emblem: 'chest', sort: 50 }),
  ui('RICH_MAN_TASK', '云游历练', { level, currencyTypes: [] }),
  ui('RICHMAN_LIMIT_GIFT', '云游礼包', { level, currencyTypes: [] }),
];
