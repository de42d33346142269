import { ConditionSettingLO } from '#tables/ConditionSettingLO';
import { rows } from '#tables/core/TableWriter';

const byLevel = (level: number) => ({
  id: `LEVEL_${level}`,
  conditions: [{ type: 'LEVEL', content: `${level}` }],
  pop: `${level}级开启`,
  desc: `达到${level}级`,
});

export default rows(ConditionSettingLO, [5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 60, 70, 80, 90, 100].map(byLevel));
