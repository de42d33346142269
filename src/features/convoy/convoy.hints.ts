import type { Hints } from '#test/hints';
import { GuardModule } from './GuardModule';

/** What is done on the road itself, whose scene is not there yet. */
const ON_THE_ROAD =
  'REFRESH START_CONVOY BUY_BODYGUARD BUY_INSURANCE START_GUARD SUMMON_GUARD ROB_CONVOY SMASH_CAR DRAW_GUARD_REWARD';

export const hints: Hints = {
  holdings() {
    const { info } = GuardModule.ins;
    return { convoys: [info?.score, info?.playerAchieveIds, info?.corpsAchieveIds, info?.drawGoodsId] };
  },
  withoutButton: { 'the road has no scene yet': ON_THE_ROAD.replace(/(\w+)/g, 'Guard.$1') },
};
