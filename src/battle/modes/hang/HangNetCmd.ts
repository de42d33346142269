import { RegGlobalM, SingletonM } from '#framework/decorators';
import { BagModule } from '#model/bag/BagModule';
import { offered } from '#model/lateModel';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { HangFacade } from './HangFacade';
import { HangModule } from './HangModule';

declare module '#model/lateModel' {
  interface Managers {
    HangNetCmd: HangNetCmd;
  }
}

/** The requests of the main line. Those for a list return an empty one if the server refuses. */
@offered('HangNetCmd')
@RegGlobalM('HangNetCmd')
@SingletonM
export class HangNetCmd extends HangFacade {
  declare static readonly ins: HangNetCmd;

  /** Challenges the boss of the next block. With `backOut` the battle is fought in the background. */
  attack(backOut = false, onRefused?: () => void): void {
    this.netAttack((battle) => HangModule.ins.attackS2C(battle, backOut), onRefused);
  }

  /** Returns what the monster drops. */
  async killIdleMonster(elite: boolean): Promise<RewardRecord[]> {
    const checkParam = { heroAttackInfos: null, wave: 0, amount: 1, monsterRecover: 0, elite };
    return (await this.netKillIdleMonster.ask(checkParam))?.content ?? [];
  }

  drawSweepReward(): void {
    this.netDrawSweepReward((rewards) => HangModule.ins.sweep(rewards));
  }

  buySweepTimes(times: number, onDone?: () => void): void {
    this.netBuySweepTimes(times, () => {
      HangModule.ins.updateBuySweepTimes(times);
      onDone?.();
    });
  }

  async getSweepReward(): Promise<RewardRecord[]> {
    return (await this.netGetSweepReward.ask())?.content ?? [];
  }

  async viewAvgOfflineIdleReward(): Promise<RewardRecord[]> {
    return (await this.netViewAvgOfflineIdleReward.ask())?.content ?? [];
  }

  drawOfflineIdleReward(): void {
    this.netDrawOfflineIdleReward(({ rewardResult }) => HangModule.ins.drawOffline(rewardResult));
  }

  /** Uses items that give the rewards of some idle time. */
  drawItemIdleReward(itemId: number, amount: number): void {
    this.netDrawItemIdleReward(itemId, amount, (reply) => {
      HangModule.ins.showIncome(Array.isArray(reply) ? reply : (reply.rewards ?? []));
      BagModule.ins.checkRedPoint();
    });
  }

  drawChapter(blockId: number): void {
    const onDrawn = (rewards: RewardRecord[]) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      HangModule.ins.drawChapterS2C(blockId);
    };
    this.netDrawChapter(blockId, onDrawn, () => HangModule.ins.onChapterRefused());
  }

  getInfo(onDone?: () => void): void {
    this.netGetInfo((vo) => {
      HangModule.ins.onInit(vo);
      onDone?.();
    });
  }

  switchChapter(chapter: number): void {
    this.netSwitchChapter(chapter, () => HangModule.ins.switchChapter());
  }

  drawAdAdIdleReward(): void {
    this.netDrawAdAdIdleReward();
  }
}
