import { rows } from '#tables/core/TableWriter';
import { DarkSingleBuffConfigLO } from '#tables/darkSingle/DarkSingleBuffConfigLO';
import { BLESSINGS } from './dreams';

export default rows(
  DarkSingleBuffConfigLO,
  BLESSINGS.map(({ id, effect, emblem }) => ({ id, effect, buffIcon: `ui_emblem_${emblem}` })),
);
