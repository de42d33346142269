import type { Hints } from '#test/hints';

export const hints: Hints = {
  dots: { WealthGodWin: ['WealthGodRewardItem#1', 'drawBtn'] },
};
