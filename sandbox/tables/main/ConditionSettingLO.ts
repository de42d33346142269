import { CLOSED } from '#sandbox/functions/ui';
import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';

const byLevel = (level: number) => ({
  id: `LEVEL_${level}`,
  conditions: [{ type: 'LEVEL', content: `${level}` }],
  pop: `${level}级开启`,
  desc: `达到${level}级`,
});

export default rows(ConditionSettingLO, [
  ...Array.from({ length: 120 }, (_, index) => byLevel(index + 1)),
  { ...byLevel(999), id: CLOSED, pop: '敬请期待', desc: '敬请期待' },
]);
