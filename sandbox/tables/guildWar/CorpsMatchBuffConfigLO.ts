import { rows } from '#tables/core/TableWriter';
import { CorpsMatchBuffConfigLO } from '#tables/guildWar/CorpsMatchBuffConfigLO';
import { FORTRESSES } from './war';

export default rows(
  CorpsMatchBuffConfigLO,
  FORTRESSES.flatMap(({ id, buff }) => (buff ? { id, ...buff } : [])),
);
