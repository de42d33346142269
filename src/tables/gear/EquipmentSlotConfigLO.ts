import { Costs, Int, table } from '../core/table';

/** The price of more room for artifact souls by the expansions bought, from 0. The last row only marks the end. */
export const EquipmentSlotConfigLO = table('EquipmentSlotConfigLO', { id: Int, costs: Costs });
