import { showGrandDraw } from '#features/lottery/grand/grandDraws';
import { SingletonM } from '#framework/decorators';
import type { LotteryGrandParser } from './LotteryGrandParser';
import { LoulanLotteryFacade } from './LoulanLotteryFacade';
import { LoulanLotteryModule } from './LoulanLotteryModule';

/** What the player does in a treasure hunt. A reply goes to the activity that it was asked for. */
@SingletonM
export class LoulanLotteryNetCmd extends LoulanLotteryFacade {
  declare static readonly ins: LoulanLotteryNetCmd;

  selectGrand(activityId: number, grandId: number): boolean {
    return this.netSelectGrand(activityId, grandId, () =>
      LoulanLotteryModule.ins.selectGrandHandler(activityId, grandId),
    );
  }

  lottery({ activityId, clientType }: LotteryGrandParser, times: number): void {
    this.netLottery(activityId, times, (drawn) => {
      // By then the result covers the buttons.
      this.lock.holdUntilSeen();
      LoulanLotteryModule.ins.lotteryHandler(activityId, drawn);
      showGrandDraw(LoulanLotteryModule.ins, clientType, times, drawn.rewards ?? []);
    });
  }
}
