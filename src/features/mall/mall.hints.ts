import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('MALL_ENTER', '黑市', 'refreshBtn')],
  windows: { CommonBuyWin: journey('MALL_ENTER', 'okBtn#2') },
};
