import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('FIRST_RANK', 'tabPanel/侠客', 'AchieveRankTopItem#1', 'achBtn', 'AchieveRankItem#1/drawBtn')],
};
