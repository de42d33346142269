import { rows } from '#tables/core/TableWriter';
import { PetDungeonExpConfigLO } from '#tables/petDungeon/PetDungeonExpConfigLO';

/** At the last level no more experience is gained. */
export default rows(
  PetDungeonExpConfigLO,
  Array.from({ length: 16 }, (_, id) => ({ id, exp: 80 + 20 * id })),
);
