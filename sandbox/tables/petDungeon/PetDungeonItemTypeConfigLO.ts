import { rows } from '#tables/core/TableWriter';
import { PetDungeonItemTypeConfigLO } from '#tables/petDungeon/PetDungeonItemTypeConfigLO';
import { Item } from './dungeon';

export default rows(PetDungeonItemTypeConfigLO, [
  { id: 1, name: '灵玉', itemRews: `2_${Item.JADE}_1` },
  { id: 2, name: '元宝', itemRews: '0_1_1' },
  { id: 3, name: '材料', itemRews: '2_1103_1,2_1922_1' },
]);
