import { rows } from '#tables/core/TableWriter';
import { DailySingleTimesConfigLO } from '#tables/dailyCopies/DailySingleTimesConfigLO';
import { openingConditionOf } from '../../functions/allFunctions';
import { KINDS, WARRANT } from './copies';

export default rows(
  DailySingleTimesConfigLO,
  KINDS.map(({ id, name, banner, opensAfter, loot }) => ({
    id,
    name,
    uiid: 'COPIES',
    conditionId: opensAfter ? `COPIES_KIND_${id}` : openingConditionOf('COPIES_BREAK'),
    bgImg: banner,
    attackCost: `4_${WARRANT}_1`,
    adType: 'DAILY_SINGLE',
    viewReward: loot.map(([thing]) => `${thing}_1`).join(),
  })),
);
