import { rows } from '#tables/core/TableWriter';
import { MissionTaskConfigLO } from '#tables/tasks/MissionTaskConfigLO';
import { missionTasks } from './goals';

export default rows(
  MissionTaskConfigLO,
  missionTasks.map(({ id, infoId, eventId, text }) => ({
    id,
    infoId,
    taskEventId: eventId,
    desc: text,
    // The first mission is told as a story.
    ...(infoId === 1 && { completeStory: 14, IncompleteStory: 15, completeGuideId: 1001 }),
  })),
);
