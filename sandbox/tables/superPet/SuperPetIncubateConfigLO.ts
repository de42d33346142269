import { rows } from '#tables/core/TableWriter';
import { SuperPetIncubateConfigLO } from '#tables/superPet/SuperPetIncubateConfigLO';

export default rows(SuperPetIncubateConfigLO, [
  { id: 0 },
  { id: 1, costItemList: '0_0_50000' },
  { id: 2, costItemList: '0_1_200', conditionId: 'LEVEL_60' },
  { id: 3, costItemList: '0_1_500', conditionId: 'LEVEL_80' },
  { id: 4, costItemList: '0_1_1000', conditionId: 'LEVEL_100' },
  { id: 5, costItemList: '0_1_2000', conditionId: 'LEVEL_120' },
]);
