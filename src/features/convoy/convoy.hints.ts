import type { Hints } from '#test/hints';
import { GuardModule } from './GuardModule';

/** What is done on the road, and has no window yet. */
const ON_THE_ROAD = 'BUY_BODYGUARD BUY_INSURANCE DRAW_GUARD_REWARD';

export const hints: Hints = {
  holdings() {
    const { info } = GuardModule.ins;
    return { convoys: [info?.score, info?.playerAchieveIds, info?.corpsAchieveIds, info?.drawGoodsId] };
  },
  withoutButton: { 'it has no window yet': ON_THE_ROAD.replace(/(\w+)/g, 'Guard.$1') },
};
