import { rows } from '#tables/core/TableWriter';
import { SHAngerConfigLO } from '#tables/SHAngerConfigLO';

export default rows(
  SHAngerConfigLO,
  [1, 10, 50, 100, 200].map((id) => ({ id, addAnger: id })),
);
