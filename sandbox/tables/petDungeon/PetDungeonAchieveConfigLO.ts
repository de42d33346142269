import { rows } from '#tables/core/TableWriter';
import { PetDungeonAchieveConfigLO } from '#tables/petDungeon/PetDungeonAchieveConfigLO';
import { Item, LEVELS } from './dungeon';

export default rows(
  PetDungeonAchieveConfigLO,
  LEVELS.map(({ id, name }) => ({
    id,
    title: `通过${name}`,
    rewards: `0_1_${100 * id},2_${Item.JADE}_${40 * id},2_${Item.TOKEN}_1`,
  })),
);
