import { rows } from '#tables/core/TableWriter';
import { AbattoirTaskConfigLO } from '#tables/slaughterhouse/AbattoirTaskConfigLO';
import { ABATTOIR_TASKS } from './slaughterhouse';

export default rows(
  AbattoirTaskConfigLO,
  ABATTOIR_TASKS.map(({ id, eventId, rewards }) => ({ id, taskId: eventId, rewards })),
);
