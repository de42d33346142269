import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { IMMORTALS } from './immortals';

export default rows(
  ConditionSettingLO,
  IMMORTALS.filter(({ level }) => level > 0).map(({ id, name, level }) => ({
    id: `IMMORTAL_${id}`,
    conditions: [{ type: 'LEVEL', content: `${level}` }],
    pop: `达到${level}级方可邀约${name}`,
    desc: `达到${level}级`,
  })),
);
