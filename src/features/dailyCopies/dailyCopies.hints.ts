import type { Hints } from '#test/hints';
import { DailySingleModule } from './DailySingleModule';

export const hints: Hints = {
  holdings: () => ({ copies: DailySingleModule.ins.info }),
  // The dot says that a video is left.
  dots: { CopiesSelectWin: ['CopiesSelectWin/freeSweepBtn/watchBtn'] },
};
