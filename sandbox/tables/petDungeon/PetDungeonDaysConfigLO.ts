import { rows } from '#tables/core/TableWriter';
import { PetDungeonDaysConfigLO } from '#tables/petDungeon/PetDungeonDaysConfigLO';
import { LEVELS } from './dungeon';

export default rows(
  PetDungeonDaysConfigLO,
  LEVELS.flatMap(({ id: level, days: count }) =>
    Array.from({ length: count }, (_, index) => ({ id: 100 * level + index + 1, level, days: index + 1 })),
  ),
);
