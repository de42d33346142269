import { rows } from '#tables/core/TableWriter';
import { EndlessBuffConfigLO } from '#tables/endlessTrial/EndlessBuffConfigLO';
import { BUFFS, QUALITIES } from './buffs';

export default rows(
  EndlessBuffConfigLO,
  BUFFS.flatMap(({ buffId, name }) =>
    QUALITIES.map((quailty) => ({ id: 10 * buffId + quailty, buffId, name, quailty })),
  ),
);
