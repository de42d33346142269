import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { SeekWayModuleIdx as Idx } from '#net/protocol/SeekWayModuleIdx';
import type { SeasonTimes, SeekRecord } from './records';
import { SeekWayFacade } from './SeekWayFacade';
import { SeekWayModule } from './SeekWayModule';

/** What the player does in the seek-way season. */
@SingletonM
export class SeekWayNetCmd extends SeekWayFacade {
  declare static readonly ins: SeekWayNetCmd;

  getModuleInfo(): void {
    this.netGetModuleInfo((info) => SeekWayModule.ins.setInfo(info ?? {}));
  }

  refreshOpponent(): void {
    this.netRefreshOpponent(({ seekWayOpponentInfoVos }) => {
      // After the free changes of opponents the next ones have a price.
      this.battleLock.holdUntilSeen();
      SeekWayModule.ins.onRefreshed(seekWayOpponentInfoVos);
    });
  }

  attack(opponentId: Id): void {
    this.netAttack(opponentId, (reply) => reply && SeekWayModule.ins.fight(reply));
  }

  drawScoreReward(id: number): void {
    this.netDrawScoreReward(id, (rewards) => {
      SeekWayModule.ins.onScoreRewardDrawn(id);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  /** With an opponent the challenge follows at once. */
  buyAttackTimes(times: number, opponentId?: Id): void {
    this.netBuyAttackTimes(times, () => {
      SeekWayModule.ins.count({ dailyBuyAttackTimes: times });
      if (opponentId !== undefined) this.attack(opponentId);
    });
  }

  /** The new opponents follow at once. */
  buyRefreshTimes(times: number): void {
    this.netBuyRefreshTimes(times, () => {
      SeekWayModule.ins.count({ dailyBuyRefreshTimes: times });
      this.refreshOpponent();
    });
  }

  drawRankReward(): void {
    this.netDrawRankReward((rewards) => {
      SeekWayModule.ins.onRankRewardDrawn();
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  @PushNetCmd(Idx.PUSH_BE_ATTACK_RECORD)
  pushBeAttackRecord(record: SeekRecord): void {
    SeekWayModule.ins.onAttacked(record);
  }

  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  pushActivityStart(times: SeasonTimes): void {
    SeekWayModule.ins.onSeasonStart(times);
  }
}
