import { Int, Reward, table } from '../core/table';

/** What has to be done in a realm before the next. */
export const BoundaryTaskConfigLO = table('BoundaryTaskConfigLO', {
  id: Int,
  boundaryId: Int,
  taskEventId: Int,
  rewards: Reward,
});
