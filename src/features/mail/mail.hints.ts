import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: { EmailContentWin: journey('EMAIL', 'EmailListItem#1') },
};
