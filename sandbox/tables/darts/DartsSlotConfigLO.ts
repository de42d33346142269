import { rows } from '#tables/core/TableWriter';
import { DartsSlotConfigLO } from '#tables/darts/DartsSlotConfigLO';
import { OPENING_LEVEL } from './weapons';

export default rows(
  DartsSlotConfigLO,
  [OPENING_LEVEL, 60, 90, 135].map((level, index) => ({ id: index + 1, conditionId: `LEVEL_${level}` })),
);
