import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: { GrandChoiceWin: journey('THEME_BOX', 'chargeBtn'), GrandOddWin: journey('THEME_BOX', 'preBtn') },
};
