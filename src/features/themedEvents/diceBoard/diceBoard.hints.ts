import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { openBoard } from './RichManModule';

const throws = (count: number) => Array.from({ length: count }, () => ['throwBtn', 'hurryBox']).flat();

export const hints: Hints = {
  journeys: [
    journey('RICH_MAN_BOX', 'throwBtn'),
    journey('RICH_MAN_BOX', 'boxBar/MilestoneMarker#3/prizeCell'),
    journey('RICH_MAN_ACCUMULATE', 'lotteryBtnBox'),
    journey('RICHMAN_COOK', 'cookBtn'),
  ],
  holdings: () => ({ diceBoard: openBoard()?.richVo }),
  // The button's dot is lit until the last die is thrown: fifty, then tens, then one by one.
  dots: {
    RichManMainView: [
      'fiftyClickBox/selectBtn',
      'throwBtn',
      'tenClickBox/selectBtn',
      ...throws(3),
      'tenClickBox/selectBtn',
      ...throws(10),
    ],
  },
  moving: ['RichmanGridView', 'DiceRollView'],
};
