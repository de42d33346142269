import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';

export default rows(ConditionSettingLO, [
  { id: 'LEVEL_135', conditions: [{ type: 'LEVEL', content: '135' }], pop: '135级开启', desc: '达到135级' },
]);
