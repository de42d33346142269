import { rows } from '#tables/core/TableWriter';
import { PetDungeonBuffConfigLO } from '#tables/pet/PetDungeonBuffConfigLO';

export default rows(PetDungeonBuffConfigLO, [
  { id: 1, name: '饱餐', desc: '攻击提高', icon: 'food', minBuffIcon: 'tiny_food', quality: 2, attrs: { ATTACK: 0.1 } },
  { id: 2, name: '小憩', desc: '生命提高', icon: 'tea', minBuffIcon: 'tiny_tea', quality: 2, attrs: { HP: 0.1 } },
]);
