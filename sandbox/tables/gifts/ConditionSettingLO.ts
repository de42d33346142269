import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { SUPER_VALUE } from './activities';

export default rows(ConditionSettingLO, [
  // The window of these gifts doesn't open by itself on a role's first day.
  { id: 'SUPER_VALUE_DAY_2', conditions: [{ type: 'ACTIVITY_DAY', content: `${SUPER_VALUE},2` }] },
]);
