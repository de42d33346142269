import type { Hints } from '#test/hints';

export const hints: Hints = {
  dots: { DayGiftView: ['drawBtn'] },
};
