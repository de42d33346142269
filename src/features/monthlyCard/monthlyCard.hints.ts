import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('ADVERTISMENT_CARD', 'buyBtn')],
};
