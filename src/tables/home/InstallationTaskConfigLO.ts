import { Int, Rewards, table } from '../core/table';

/** Tasks of the homestead. */
export const InstallationTaskConfigLO = table('InstallationTaskConfigLO', {
  id: Int,
  eventId: Int,
  rewards: Rewards,
  /** The place in the list: the lower first. */
  sort: Int,
});
