import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  // The first letter brings nothing.
  journeys: [journey('EMAIL', 'EmailListItem#2', 'drawBtn')],
  windows: { EmailContentWin: journey('EMAIL', 'EmailListItem#1') },
};
