import type { Hints } from '#test/hints';

export const hints: Hints = {
  dots: {
    LoulanTreasureHuntView: ['emptyImg', 'oneBtn/drawBtn'],
    ThemeLotteryGrandWin: ['GrandChoiceItem#1', 'checkBtn'],
  },
};
