import { rows } from '#tables/core/TableWriter';
import { GroupArenaTaskConfigLO } from '#tables/groupArena/GroupArenaTaskConfigLO';
import { BOXES } from './league';

export default rows(
  GroupArenaTaskConfigLO,
  BOXES.map(({ id, eventId, rewards }) => ({ id, taskEventId: eventId, rewards })),
);
