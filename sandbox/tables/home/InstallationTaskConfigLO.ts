import { rows } from '#tables/core/TableWriter';
import { InstallationTaskConfigLO } from '#tables/home/InstallationTaskConfigLO';
import { HOMESTEAD_TASKS } from './homesteadTasks';

export default rows(
  InstallationTaskConfigLO,
  HOMESTEAD_TASKS.map(({ id, eventId, rewards }) => ({ id, eventId, rewards, sort: id })),
);
