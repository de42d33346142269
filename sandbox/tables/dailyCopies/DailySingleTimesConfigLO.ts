import { rows } from '#tables/core/TableWriter';
import { DailySingleTimesConfigLO } from '#tables/dailyCopies/DailySingleTimesConfigLO';
import { openingConditionOf } from '../../functions/allFunctions';
import { SOUL_SAND } from '../gear/souls';
import { COPIES, WARRANT } from './copies';

export default rows(DailySingleTimesConfigLO, [
  {
    id: COPIES,
    name: '六扇门试炼',
    uiid: 'COPIES',
    conditionId: openingConditionOf('COPIES_BREAK'),
    bgImg: 'ui_banner_teal',
    attackCost: `4_${WARRANT}_1`,
    adType: 'DAILY_SINGLE',
    viewReward: `2_1103_1,2_1304_1,2_${SOUL_SAND}_1`,
  },
]);
