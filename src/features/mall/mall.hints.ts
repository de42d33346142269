import { CostSO } from '#model/reward/CostSO';
import { ABATTOIR_TRY } from '#sandbox/tables/slaughterhouse/slaughterhouse';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('MALL_ENTER', '黑市', 'refreshBtn')],
  windows: {
    CommonBuyWin: journey('MALL_ENTER', 'okBtn#2'),
    VitalityBuyWin: journey('main', () => new CostSO(`4_${ABATTOIR_TRY}_999`).isEnough(true), '购买'),
  },
};
