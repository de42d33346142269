import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';
import { DreamItem } from './dreams';

export default [
  ui('DARK_SINGLE', '浮光掠影', {
    emblem: 'night-sleep',
    level: levelOf('GAMEPLAY_LIST'),
    box: 'GAMEPLAY_LIST',
    currencyTypes: [`2_${DreamItem.TICKET}_true`, '0_1_true'],
  }),
];
