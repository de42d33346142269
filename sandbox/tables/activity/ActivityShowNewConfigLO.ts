import { ActivityShowNewConfigLO } from '#tables/activity/ActivityShowNewConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(ActivityShowNewConfigLO, [{ id: 1501, newRewards: [{ code: 1401, type: 'ITEM' }] }]);
