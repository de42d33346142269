import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: { RiseSteadilyGoWin: journey('RISE_STEADILY', 'goBtn') },
};
