import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: {
    AttrDetailTips: journey('ROLE_ENTER', 'AttrLineItem#1'),
    RewardView: journey('ACTIVITY_STAR', 'RewardCell#1'),
  },
};
