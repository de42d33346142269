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

  /** From the tap until the result stands on the screen. */
  get isLottery(): boolean {
    return this.drawLock.isLocked;
  }

  getInfo(onDone?: () => void): void {
    this.netGetInfo(({ code, content }) => {
      if (code !== 0) return;
      LotteryModule.ins.updateInitData(content);
      onDone?.();
    });
  }

  /** No other draw goes out until whoever shows the result calls `resultStands`. */
  lottery(row: DrawRow, onDrawn: OnDrawn): void {
    this.netLottery(row.id, ({ code, content }) => {
      if (code !== 0) return;
      this.openDraws = this.drawLock.hold();
      LotteryModule.ins.updateLottery(row, content);
      onDrawn(content, row);
    });
  }

  resultStands(): void {
    this.openDraws?.();
  }

  /** With `onDone` the caller shows the rewards. */
  drawScoreGift(scoreType: string, index: number, onDone?: (gift: ScoreGift) => void): void {
    this.netDrawScoreGift(scoreType, index, ({ code, content }) => {
      if (code !== 0) return;
      LotteryModule.ins.updateScore(scoreType, content.score);
      if (onDone) onDone(content);
      else RewardModel.ins.writeIn(content.rewardResults, RewardWriteMode.TIPS);
    });
  }

  wish(targetId: number, cancel: boolean | null = null): void {
    this.netWish(targetId, cancel, ({ code }) => {
      if (code === 0) LotteryModule.ins.updateWish(targetId, !!cancel);
    });
  }

  drawThemeReward(themeRewardIds: readonly number[]): void {
    this.netDrawThemeReward(themeRewardIds, ({ code, content }) => {
      if (code !== 0) return;
      RewardModel.ins.writeIn(content.rewardResults, RewardWriteMode.TIPS);
      HeroLotteryMgr.ins.updateDrawThemeReward(content.drawIds ?? []);
    });
  }
}
