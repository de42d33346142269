import { Costs, Int, table } from '../core/table';

/** The price of a wash by `times`, the number of locked entries. */
export const EquipmentWashConfigLO = table('EquipmentWashConfigLO', { id: Int, times: Int, costs: Costs });
