import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: ['侠客', '绝学'].map((tab) =>
    journey('FIRST_RANK', `tabPanel/${tab}`, 'AchieveRankTopItem#1', 'achBtn', 'AchieveRankItem#1/drawBtn'),
  ),
};
