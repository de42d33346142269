import { journey, some } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  dots: {
    LotterySelectPrizeDetailWin: ['GrandChoiceItem#1', 'checkBtn'],
    LotterySelectView: ['下一轮', '点击选择大奖', '一键翻牌', ...some('LotterySelectCardItem', 24)],
  },
  windows: {
    LotterySelectFlipScene: journey(
      'LOTTERY_SELECT_BOX',
      'changeBtn',
      'GrandChoiceItem#4',
      'checkBtn',
      'LotterySelectCardItem#1',
    ),
    LotterySelectPreRewardWin: journey('LOTTERY_SELECT_BOX', 'changeBtn', 'GrandChoiceItem#4', 'checkBtn', 'preBtn'),
    LotterySelectPrizeDetailWin: journey('LOTTERY_SELECT_BOX', 'changeBtn'),
  },
};
