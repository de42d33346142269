import { RegGlobalM, SingletonM } from '#framework/decorators';
import { BagModule } from '#model/bag/BagModule';
import { offered } from '#model/lateModel';
import { onClaimed } from '#model/reward/onClaimed';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { HangFacade } from './HangFacade';
import { HangModule } from './HangModule';

declare module '#model/lateModel' {
  interface Managers {
    HangNetCmd: HangNetCmd;
  }
}

/** The requests of the main line. Those that ask for a list give an empty one when the server refuses. */
@offered('HangNetCmd')
@RegGlobalM('HangNetCmd')
@SingletonM
export class HangNetCmd extends HangFacade {
  declare static readonly ins: HangNetCmd;

  /** Challenges the boss of the next block; with `backOut` the battle is fought out of sight. */
  attack(backOut = false, onRefused?: () => void): void {
    this.netAttack(({ code, content }) => {
      if (code === 0) HangModule.ins.attackS2C(content, backOut);
      else onRefused?.();
    });
  }

  /** What the monster drops. */
  killIdleMonster(elite: boolean): Promise<RewardRecord[]> {
    const checkParam = { heroAttackInfos: null, wave: 0, amount: 1, monsterRecover: 0, elite };
    return new Promise((resolve) => this.netKillIdleMonster(checkParam, ({ content }) => resolve(content ?? [])));
  }

  drawSweepReward(): void {
    this.netDrawSweepReward(({ code, content }) => {
      if (code === 0) HangModule.ins.sweep(content);
    });
  }

  buySweepTimes(times: number, onDone?: () => void): void {
    this.netBuySweepTimes(times, ({ code }) => {
      if (code !== 0) return;
      HangModule.ins.updateBuySweepTimes(times);
      onDone?.();
    });
  }

  getSweepReward(): Promise<RewardRecord[]> {
    return new Promise((resolve) => this.netGetSweepReward(({ content }) => resolve(content ?? [])));
  }

  viewAvgOfflineIdleReward(): Promise<RewardRecord[]> {
    return new Promise((resolve) => this.netViewAvgOfflineIdleReward(({ content }) => resolve(content ?? [])));
  }

  drawOfflineIdleReward(): Promise<void> {
    return new Promise((resolve) => {
      const isSent = this.netDrawOfflineIdleReward(({ code, content }) => {
        if (code === 0) HangModule.ins.drawOffline(content.rewardResult);
        resolve();
      });
      if (!isSent) resolve();
    });
  }

  /** Uses items that are worth some idle time. */
  drawItemIdleReward(itemId: number, amount: number): void {
    this.netDrawItemIdleReward(
      itemId,
      amount,
      onClaimed(() => BagModule.ins.checkRedPoint()),
    );
  }

  drawChapter(blockId: number): void {
    this.netDrawChapter(
      blockId,
      onClaimed(() => HangModule.ins.drawChapterS2C(blockId)),
    );
  }

  getInfo(): void {
    this.netGetInfo(({ code, content }) => {
      if (code === 0) HangModule.ins.onInit(content);
    });
  }

  switchChapter(chapter: number): Promise<void> {
    return new Promise((resolve) => {
      this.netSwitchChapter(chapter, ({ code }) => {
        if (code === 0) HangModule.ins.switchChapter();
        resolve();
      });
    });
  }

  drawAdAdIdleReward(): void {
    this.netDrawAdAdIdleReward();
  }
}
