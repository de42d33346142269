import type { Hints } from '#test/hints';
import { HangModule } from './HangModule';

export const hints: Hints = {
  holdings: () => ({ mainLine: HangModule.ins.vo }),
  withoutButton: {
    'the next chapter begins by itself': 'Hang.SWITCH_CHAPTER',
    'no video pays for idle time': 'Hang.DRAW_AD_IDLE_REWARD',
  },
};
