import { SingletonM } from '#framework/decorators';
import { showGrandDraw } from '../grand/grandDraws';
import { LotteryNewThemeFacade } from './LotteryNewThemeFacade';
import { LotteryNewThemeModule } from './LotteryNewThemeModule';
import type { LotteryNewThemeParser } from './LotteryNewThemeParser';

/** What the player does in a themed lottery. A reply goes to the activity that it was asked for. */
@SingletonM
export class LotteryNewThemeNetCmd extends LotteryNewThemeFacade {
  declare static readonly ins: LotteryNewThemeNetCmd;

  selectGrand(activityId: number, grandId: number): boolean {
    return this.netSelectGrand(activityId, grandId, () =>
      LotteryNewThemeModule.ins.selectGrandHandler(activityId, grandId),
    );
  }

  lottery({ activityId, clientType }: LotteryNewThemeParser, times: number): void {
    this.netLottery(activityId, times, (result) => {
      // By then the result covers the buttons.
      this.lock.holdUntilSeen();
      LotteryNewThemeModule.ins.lotteryHandler(activityId, result);
      showGrandDraw(LotteryNewThemeModule.ins, clientType, times, result.rewards ?? []);
    });
  }
}
