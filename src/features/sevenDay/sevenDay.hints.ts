import { journey, REWARDS } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [
    journey('WELFARE_BOX', '狂欢', 'tabList/今日礼包', 'SevenDaysGiftItem#1/免费', REWARDS, 'SevenDaysGiftItem#1/￥6'),
  ],
  withoutButton: { 'the tasks of the seven days are claimed all at once': 'SevenDay.DRAW_TASK_REWARD' },
};
