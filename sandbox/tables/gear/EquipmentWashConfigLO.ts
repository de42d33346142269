import { rows } from '#tables/core/TableWriter';
import { EquipmentWashConfigLO } from '#tables/gear/EquipmentWashConfigLO';
import { SOUL_DEW } from './souls';

export default rows(EquipmentWashConfigLO, [
  { id: 1, times: 0, costs: `2_${SOUL_DEW}_2` },
  { id: 2, times: 1, costs: `2_${SOUL_DEW}_4,0_1_10` },
  { id: 3, times: 2, costs: `2_${SOUL_DEW}_8,0_1_30` },
  { id: 4, times: 3, costs: `2_${SOUL_DEW}_16,0_1_60` },
]);
