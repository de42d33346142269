import { rows } from '#tables/core/TableWriter';
import { SuperPetSkillSlotConfigLO } from '#tables/superPet/SuperPetSkillSlotConfigLO';
import { Item } from './beasts';

export default rows(SuperPetSkillSlotConfigLO, [
  { id: 4, costItemList: `2_${Item.JADE}_1` },
  { id: 5, costItemList: `2_${Item.JADE}_3` },
]);
