import { rows } from '#tables/core/TableWriter';
import { FundTaskConfigLO } from '#tables/fund/FundTaskConfigLO';
import { FUNDS, tasksOf } from './funds';

export default rows(
  FundTaskConfigLO,
  FUNDS.flatMap(tasksOf).map(({ id, baseId, eventId, rewards }) => ({ id, baseId, taskId: eventId, rewards })),
);
