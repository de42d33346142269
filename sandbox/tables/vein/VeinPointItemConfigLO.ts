import { rows } from '#tables/core/TableWriter';
import { VeinPointItemConfigLO } from '#tables/vein/VeinPointItemConfigLO';
import { ELIXIRS } from './veins';

export default rows(
  VeinPointItemConfigLO,
  ELIXIRS.map(({ id, rate, itemId, level }) => ({ id, rate, itemId, level })),
);
