import { RegGlobalM, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { RuneBossFacade } from './RuneBossFacade';
import { RuneBossModule } from './RuneBossModule';

/** The requests of the rune bosses. */
@RegGlobalM('RuneBossNetCmd')
@SingletonM
export class RuneBossNetCmd extends RuneBossFacade {
  declare static readonly ins: RuneBossNetCmd;

  attack(bossId: string): void {
    this.netAttack(bossId, ({ battleSettleVo }) => RuneBossModule.ins.attackS2C(battleSettleVo, bossId));
  }

  /** Counts an attack without a battle. No result covers the button, and two quick taps would use up two attempts. */
  swap(bossId: string): void {
    this.netSwap(bossId, ({ damage }) => {
      this.battleLock.holdUntilSeen();
      RuneBossModule.ins.swap(damage);
    });
  }

  buyChallengeItem(amount: number): void {
    this.netBuyChallengeItem(amount, () => RuneBossModule.ins.updateDailyBuyTimes(amount));
  }

  /** Claims all rewards for damage that wait. */
  oneKeyDrawDamageReward(): void {
    this.netOneKeyDrawDamageReward(({ rewardResult, ids }) => {
      RewardModel.ins.writeIn(rewardResult, RewardWriteMode.TIPS);
      RuneBossModule.ins.UpdateDrawDamage(ids);
    });
  }
}
