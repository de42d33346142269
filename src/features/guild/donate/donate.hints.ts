import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsModule } from '../CorpsModule';

export const hints: Hints = {
  journeys: [journey('CORPS_DONATE', 'donateBtn')],
  holdings: () => ({ boxes: CorpsModule.ins.drawDailyBoxIds }),
  windows: { CorpsDonateWin: journey('CORPS_DONATE') },
};
