import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { HALL, HOUSES, hallCondition } from './buildings';

const levels = new Set(HOUSES.flatMap(({ hallLevel }) => hallLevel ?? []));

export default rows(
  ConditionSettingLO,
  [...levels].map((level) => ({
    id: hallCondition(level),
    conditions: [{ type: 'INSTALLATION_LEVEL', content: `${HALL},${level}` }],
    pop: `议事厅${level}级开启`,
    desc: `议事厅达到${level}级`,
  })),
);
