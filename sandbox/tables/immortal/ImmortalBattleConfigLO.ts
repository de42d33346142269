import { rows } from '#tables/core/TableWriter';
import { ImmortalBattleConfigLO } from '#tables/immortal/ImmortalBattleConfigLO';
import { IMMORTAL_LEVEL } from './immortals';

export default rows(
  ImmortalBattleConfigLO,
  [IMMORTAL_LEVEL, 80, 110].map((level, index) => ({ id: index + 1, conditionId: `LEVEL_${level}` })),
);
