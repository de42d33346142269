import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('GROUP_ARENA', 'GroupArenaScene/换一批'), journey('GROUP_ARENA', 'seniorBtn', 'worshipBtn')],
  windows: { GroupArenaRecordWin: journey('GROUP_ARENA', 'logBtn') },
};
