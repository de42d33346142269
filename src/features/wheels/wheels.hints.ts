import type { Hints } from '#test/hints';

export const hints: Hints = {
  dots: { LuckyWheelWin: ['watchBtn', 'challegeBtn'], SuperWheelWin: ['tenLotteryBox', 'oneLotteryBox'] },
};
