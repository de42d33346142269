import { rows } from '#tables/core/TableWriter';
import { BoundaryTaskConfigLO } from '#tables/tasks/BoundaryTaskConfigLO';
import { realmTasks } from './goals';

export default rows(
  BoundaryTaskConfigLO,
  realmTasks.map(({ id, boundaryId, eventId, rewards }) => ({ id, boundaryId, taskEventId: eventId, rewards })),
);
