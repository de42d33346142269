import { rows } from '#tables/core/TableWriter';
import { EquipFixedConfigLO } from '#tables/gear/EquipFixedConfigLO';

export default rows(EquipFixedConfigLO, [
  { id: 1, equipType: 1, quality: 4, equipLv: 10, equipAttrs: [{ type: 'ATTACK', value: 120 }] },
  { id: 2, equipType: 2, quality: 4, equipLv: 10, equipAttrs: [{ type: 'HP', value: 900 }] },
]);
