import { rows } from '#tables/core/TableWriter';
import { PetDungeonAttrConfigLO } from '#tables/petDungeon/PetDungeonAttrConfigLO';
import { Item } from './dungeon';

const LEVELS = 30;
const ATTRS = [
  ['HP', 8000, 900],
  ['ATTACK', 700, 60],
  ['DEFEND', 180, 18],
  ['SPEED', 100, 4],
  ['CRITICAL', 0.05, 0.01],
  ['DAMAGE_REDUCE', 0.02, 0.005],
] as const;

export default rows(
  PetDungeonAttrConfigLO,
  ATTRS.flatMap(([attrType, first, step], kind) =>
    Array.from({ length: LEVELS }, (_, index) => ({
      id: 100 * (kind + 1) + index,
      attrType,
      level: index + 1,
      value: Number((first + step * index).toFixed(4)),
      // The last level has no next one, and so no price.
      ...(index < LEVELS - 1 && { costItem: `2_${Item.JADE}_${20 + 10 * index}` }),
    })),
  ),
);
