import { rows } from '#tables/core/TableWriter';
import { PetDungeonExpConfigLO } from '#tables/petDungeon/PetDungeonExpConfigLO';

/** With the last level nothing more is gained. */
export default rows(
  PetDungeonExpConfigLO,
  Array.from({ length: 16 }, (_, id) => ({ id, exp: 80 + 20 * id })),
);
