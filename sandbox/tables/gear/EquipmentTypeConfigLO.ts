import { rows } from '#tables/core/TableWriter';
import { EquipmentTypeConfigLO } from '#tables/gear/EquipmentTypeConfigLO';
import { SOUL_SLOTS } from './souls';

const COST_RATES = { ATTACK: 1.25, DEFEND: 1, HP: 0.25 };

export default rows(
  EquipmentTypeConfigLO,
  SOUL_SLOTS.map(({ type, attr }, index) => ({
    id: index + 1,
    equipType: type,
    refineCostRate: COST_RATES[attr],
  })),
);
