import { RegGlobalM, SingletonM } from '#framework/decorators';
import { TimerMgr } from '#framework/time/TimerMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { EndlessFacade } from './EndlessFacade';
import { EndlessModule } from './EndlessModule';
import type { EndlessBuffLvVo } from './records';
import { nextReset } from './tiers';

/** The requests of the endless trial. */
@RegGlobalM('EndlessNetCmd')
@SingletonM
export class EndlessNetCmd extends EndlessFacade {
  declare static readonly ins: EndlessNetCmd;

  /** The quick challenge: once a day, before the climb. */
  openChance(): void {
    this.netOpenChance((content) => {
      RewardModel.ins.writeIn(RewardModel.ins.mergeReward(content.rewardResults), RewardWriteMode.TIPS);
      EndlessModule.ins.updateEndlessChance(content);
    });
  }

  /**
   * Fights the next tier. `tierId` is what the player will have reached by winning. When a new climb has begun before
   * the reply, there is no fight: its first would cost the quick challenge.
   */
  challenge(tierId: number, onRefused?: () => void): void {
    const climbEndsAt = nextReset();
    const isSent = this.netChallenge(({ battleInitInfo }) => {
      const isBegun = TimerMgr.time < climbEndsAt && EndlessModule.ins.attackS2C(tierId, battleInitInfo);
      if (!isBegun) onRefused?.();
    }, onRefused);
    if (!isSent) onRefused?.();
  }

  selectBuff(index: number, cellId: number): void {
    this.netSelectBuff(index, cellId, (content) =>
      EndlessModule.ins.buffs.updateSelectBuff(content.cellId, content.buffId),
    );
  }

  giveBuff(): void {
    this.netGiveBuff(() => EndlessModule.ins.buffs.updateGiveupBuff());
  }

  /** After a refusal nothing is on offer: the climb must not wait for it. */
  getSelectBuffs(onKnown?: () => void): void {
    const { buffs } = EndlessModule.ins;
    // The player can take or give up nothing while the offer is on its way.
    const open = this.choiceLock.hold();
    const keep = (offer: EndlessBuffLvVo[] | null) => {
      open();
      // Of two answers the player may have picked from the first one already.
      if (buffs.buffPoolList.length === 0) buffs.updateObtainBuffList(offer);
      onKnown?.();
    };
    this.netGetSelectBuffs(keep, () => keep(null));
  }

  /** The server makes all choices that wait, by the preset. */
  oneKeySelect(onOver?: (isDone: boolean) => void): void {
    const onRefused = () => onOver?.(false);
    const isSent = this.netOneKeySelect((cells) => {
      this.choiceLock.holdUntilSeen();
      EndlessModule.ins.buffs.updateOneKeySelect(cells);
      onOver?.(true);
    }, onRefused);
    if (!isSent) onRefused();
  }

  DrawStageReward(stageId: number): void {
    this.netDrawStageReward(stageId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      EndlessModule.ins.updateStageReward(stageId);
    });
  }
}
