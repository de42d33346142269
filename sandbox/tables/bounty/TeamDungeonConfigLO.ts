import { TeamDungeonConfigLO } from '#tables/bounty/TeamDungeonConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ORDERS } from './bounties';

export default rows(
  TeamDungeonConfigLO,
  ORDERS.map(({ id, name, unlockLevel }) => ({ id, name, unlockLevel })),
);
