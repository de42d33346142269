import { values } from '#tables/core/TableWriter';
import { PetDungeonValueConfigLO } from '#tables/petDungeon/PetDungeonValueConfigLO';
import { Item } from './dungeon';

export default values(PetDungeonValueConfigLO, {
  ENTRY_COST: `2_${Item.TOKEN}_1`,
  SELECT_REWARD_AMOUNT: 6,
  EXP_ICON: 'tiny_upgrade',
});
