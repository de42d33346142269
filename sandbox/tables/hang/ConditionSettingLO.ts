import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';

export default rows(ConditionSettingLO, [
  {
    id: 'HANG_AUTO_NEXT',
    conditions: [{ type: 'MAIN_LINE', content: '5' }],
    showConditoins: [{ type: 'MAIN_LINE', content: '2' }],
    pop: '通关1-5后开启',
    desc: '通关1-5',
  },
]);
