import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { SUPER_VALUE } from './activities';

export default rows(ConditionSettingLO, [
  // A role's first day is left in peace.
  { id: 'SUPER_VALUE_DAY_2', conditions: [{ type: 'ACTIVITY_DAY', content: `${SUPER_VALUE},2` }] },
]);
