import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: { CustomGiftChoiceWin: journey('CUSTOM_GIFT', 'CustomGiftChoiceSlot#1') },
};
