import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { ORDERS } from './bounties';

export default rows(
  RoleSkinLO,
  ORDERS.map(({ figure: id, name, model }) => ({ id, name, model })),
);
