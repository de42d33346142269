import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';

export default rows(ConditionSettingLO, [
  { id: 'LEVEL_125', conditions: [{ type: 'LEVEL', content: '125' }], pop: '125级开启', desc: '达到125级' },
]);
