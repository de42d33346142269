import { rows } from '#tables/core/TableWriter';
import { EquipTrammelsLvConfigLO } from '#tables/gear/EquipTrammelsLvConfigLO';

export default rows(EquipTrammelsLvConfigLO, [
  { id: 1, stageLimit: 1, type: 'ADD', fixedValues: [{ type: 'DAMAGE_BOOST', value: 0.02 }] },
  { id: 2, preId: 1, stageLimit: 2, type: 'SUB', fixedValues: [{ type: 'DAMAGE_REDUCE', value: 0.02 }] },
  { id: 3, preId: 2, stageLimit: 3, type: 'ADD', fixedValues: [{ type: 'DAMAGE_BOOST', value: 0.03 }] },
]);
