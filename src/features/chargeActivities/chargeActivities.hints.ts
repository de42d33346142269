import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: { WelfarePreviewRewardWin: journey('WELFARE_BOX', '月俸', 'previewBtn') },
};
