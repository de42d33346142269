import type { Hints } from '#test/hints';
import { RuneBossModule } from './RuneBossModule';

export const hints: Hints = {
  holdings: () => ({ runeBoss: RuneBossModule.ins.info }),
  // The dot stays while challenges are left.
  dots: { RuneBossScene: ['RuneBossScene/sweepBtn'] },
};
