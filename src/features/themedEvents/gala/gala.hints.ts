import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { openBanquet } from './wine/ItemWishParser';

export const hints: Hints = {
  journeys: [journey('GALA', 'addBtn'), journey('GALA', 'ownBar/MilestoneMarker#2/prizeCell')],
  holdings: () => ({ banquet: openBanquet()?.content.info }),
  // Its dot is lit until the last jar is in the vat: with one key up to the day's goal, then what is left.
  dots: {
    GalaMainView: ['skipTick/selectBtn', 'oneKeyTick/selectBtn', 'addBtn', 'addBtn', 'ConfirmWin/确定'],
  },
  moving: ['WineVatView'],
};
