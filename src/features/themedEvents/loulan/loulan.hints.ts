import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('LOULAN_HERO_TRIALS', 'attackBtn')],
  dots: {
    LoulanTreasureHuntView: ['emptyImg', 'oneBtn/drawBtn'],
    GrandChoiceWin: ['GrandChoiceItem#1', 'checkBtn'],
  },
};
