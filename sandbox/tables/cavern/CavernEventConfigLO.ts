import { CavernEventConfigLO } from '#tables/cavern/CavernEventConfigLO';
import { rows } from '#tables/core/TableWriter';
import { EVENTS } from './cavern';

export default rows(
  CavernEventConfigLO,
  EVENTS.map(({ id, type, ...event }) => ({ id, type, roleId: 'roleId' in event ? event.roleId : 0 })),
);
