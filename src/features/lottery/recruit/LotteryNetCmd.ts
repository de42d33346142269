import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { LotteryFacade } from './LotteryFacade';
import { LotteryModule } from './LotteryModule';
import { HeroLotteryMgr } from './pools/HeroLotteryMgr';
import type { DrawRow, LotteryResult, ScoreGift } from './records';

export type OnDrawn = (result: LotteryResult, row: DrawRow) => void;

/** Sends the requests of the pools, and hands good replies to the model. */
@SingletonM
export class LotteryNetCmd extends LotteryFacade {
  declare static readonly ins: LotteryNetCmd;

  private openDraws: (() => void) | undefined;

  /** True from the tap on a draw until its result stands on the screen. */
  get isLottery(): boolean {
    return this.drawLock.isLocked;
  }

  getInfo(): void {
    this.netGetInfo((info) => LotteryModule.ins.updateInitData(info));
  }

  /** No other draw goes out until the scene that shows the result calls `resultStands`. */
  lottery(row: DrawRow, onDrawn: OnDrawn): void {
    this.netLottery(row.id, (result) => {
      this.openDraws = this.drawLock.hold();
      LotteryModule.ins.updateLottery(row, result);
      onDrawn(result, row);
    });
  }

  resultStands(): void {
    this.openDraws?.();
  }

  /** With `onDone` the caller shows the rewards. */
  drawScoreGift(scoreType: string, index: number, onDone?: (gift: ScoreGift) => void): void {
    // The tables may number the types, and then the server wants the number.
    this.netDrawScoreGift(Number(scoreType) || scoreType, index, (gift) => {
      LotteryModule.ins.updateScore(scoreType, gift.score);
      if (onDone) onDone(gift);
      else RewardModel.ins.writeIn(gift.rewardResults, RewardWriteMode.TIPS);
    });
  }

  wish(targetId: number, cancel: boolean | null = null): void {
    this.netWish(targetId, cancel, () => LotteryModule.ins.updateWish(targetId, !!cancel));
  }

  drawThemeReward(themeRewardIds: readonly number[]): void {
    this.netDrawThemeReward(themeRewardIds, ({ rewardResults, drawIds }) => {
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
      HeroLotteryMgr.ins.updateDrawThemeReward(drawIds ?? []);
    });
  }
}
