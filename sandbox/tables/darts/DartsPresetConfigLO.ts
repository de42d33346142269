import { rows } from '#tables/core/TableWriter';
import { DartsPresetConfigLO } from '#tables/darts/DartsPresetConfigLO';

export default rows(DartsPresetConfigLO, [
  { id: 1, effect: '随时出手', skillConditionId: 'NONE' },
  { id: 2, effect: '目标有护盾', skillConditionId: 'TARGET_HAS_SHIELD' },
  { id: 3, effect: '目标受控', skillConditionId: 'TARGET_BE_CONTROL' },
  { id: 4, effect: '自身重伤', skillConditionId: 'OWNER_HP_LESS_THAN_PERCENT' },
]);
