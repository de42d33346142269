import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsModule } from '../CorpsModule';

export const hints: Hints = {
  journeys: [journey('CORPS_DONATE', 'donateBtn')],
  // A player who leaves is paid by mail, and asks for the boxes anew with the next guild.
  holdings: () => ({ boxes: CorpsModule.ins.hasCrops && CorpsModule.ins.drawDailyBoxIds }),
  windows: { CorpsDonateWin: journey('CORPS_DONATE') },
};
