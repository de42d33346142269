import { rows } from '#tables/core/TableWriter';
import { PetTrammelsConfigLO } from '#tables/pet/PetTrammelsConfigLO';
import { baseAttrs, PetItem } from './companions';

const BONDS = [
  ['青梅竹马', [7, 8]],
  ['刀剑相照', [1, 2]],
  ['市井三杰', [9, 7, 10]],
  ['红袖添香', [4, 5, 10]],
  ['北地豪雄', [6, 3, 2]],
  ['剑胆琴心', [12, 4, 11]],
  ['风雪故人', [11, 1, 3]],
] as const;

export default rows(
  PetTrammelsConfigLO,
  BONDS.map(([name, kinds], index) => ({
    id: index + 1,
    name,
    trammels: [...kinds],
    fixedValues: baseAttrs(10 * (index + 1)),
    reward: `0_1_${50 * (index + 1)},2_${PetItem.WINE}_20`,
  })),
);
