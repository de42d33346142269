import { rows } from '#tables/core/TableWriter';
import { RichManCostSettingLO } from '#tables/diceBoard/RichManCostSettingLO';

const goldOf = (amount: number) => JSON.stringify({ type: 'CURRENCY', code: 1, amount });

export default rows(RichManCostSettingLO, [
  { id: 1, pool: 'dice_board', num: 10, costItem: goldOf(60) },
  { id: 2, pool: 'dice_board', num: 30, costItem: goldOf(90) },
  { id: 3, pool: 'dice_board', num: 100, costItem: goldOf(120) },
]);
