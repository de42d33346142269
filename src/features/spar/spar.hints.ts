import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [
    journey('CHAT', 'baileiBtn'),
    journey('CHAT sparring', 'newCard/attackBtn'),
    journey('CHAT sparring', 'finishCard/rewardBox'),
  ],
};
