import { SHAngerConfigLO } from '#tables/battle/SHAngerConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(
  SHAngerConfigLO,
  [1, 10, 50, 100, 200].map((id) => ({ id, addAnger: id })),
);
