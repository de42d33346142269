import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: { MainStorageDrawerView: journey('main', 'TIMED_GIFT_BOX') },
};
