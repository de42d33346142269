import { rows } from '#tables/core/TableWriter';
import { RichManSettingLO } from '#tables/diceBoard/RichManSettingLO';
import { DICE, DICE_BOARD } from './activities';

export default rows(RichManSettingLO, [
  { id: DICE_BOARD, cellNum: 45, freeNum: 5, diceCode: DICE, costPool: 'dice_board' },
]);
