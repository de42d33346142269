import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';

export default rows(ConditionSettingLO, [
  // The screen itself adds what opens with this condition.
  { id: 'ENDLESS_AUTO', conditions: [{ type: 'ENDLESS_PASS', content: '5' }], pop: '通关1-5', desc: '通关1-5' },
  {
    id: 'ENDLESS_PRESET',
    conditions: [{ type: 'ENDLESS_PASS', content: '10' }],
    pop: '通关大秘境第1层后开启',
    desc: '通关大秘境第1层',
  },
]);
