import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  withoutButton: {
    'no activity has such a battle, choice or doubling':
      'Activity.FAKE_FIGHT Activity.LOTTERY_SELECT Activity.WATCH_ADVERTISEMENT_DOUBLE',
  },
  windows: { StorageBoxWin: journey('main', 'WELFARE_BOX') },
};
