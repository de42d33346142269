import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { AbattoirModuleIdx as Idx } from '#net/protocol/AbattoirModuleIdx';
import { AbattoirFacade } from './AbattoirFacade';
import { AbattoirModule } from './AbattoirModule';
import type { AbattoirOpponent } from './records';

/** What the player does in the slaughterhouse. */
@SingletonM
export class AbattoirNetCmd extends AbattoirFacade {
  declare static readonly ins: AbattoirNetCmd;

  getModuleInfo(): void {
    this.netGetModuleInfo((info) => AbattoirModule.ins.getModuleInfo(info));
  }

  getOpponentInfo(): void {
    this.netGetOpponentInfo((opponents) => {
      // Another player has taken the place: the opponents under the finger are others now.
      if (seatsOf(opponents) !== seatsOf(AbattoirModule.ins.opponentInfos)) this.battleLock.holdUntilSeen();
      AbattoirModule.ins.getOpponentInfo(opponents);
    });
  }

  refreshOpponent(): void {
    this.netRefreshOpponent(({ opponentInfos }) => {
      // The next opponents have to be paid for again.
      this.battleLock.holdUntilSeen();
      AbattoirModule.ins.onRefreshed(opponentInfos);
    });
  }

  /** Refused when the opponent has left that place meanwhile: then the player sees who stands there now. */
  challengeOpponent(rank: number): void {
    this.netChallengeOpponent(
      rank,
      (fought) => AbattoirModule.ins.challengeOpponent(fought),
      () => this.getOpponentInfo(),
    );
  }

  sweep(times: number): void {
    this.netSweep(times, ({ rewardResults }) => RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS));
  }

  viewRecords(): void {
    this.netViewRecords((records) => AbattoirModule.ins.viewRecords(records));
  }

  drawStageReward(id: number): void {
    this.netDrawStageReward(id, (rewards) => {
      AbattoirModule.ins.drawStageReward(id);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  drawTaskReward(taskId: number): void {
    this.netDrawTaskReward(taskId, (rewards) => {
      AbattoirModule.ins.drawTaskReward(taskId);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  @PushNetCmd(Idx.PUSH_BE_CHALLENGE)
  pushPushBeChallenge(): void {
    AbattoirModule.ins.fetch();
  }

  @PushNetCmd(Idx.PUSH_SEASON_START)
  pushPushSeasonStart(): void {
    AbattoirModule.ins.fetch();
  }
}

const seatsOf = (opponents: readonly AbattoirOpponent[] | null) =>
  opponents?.map(({ rank, id }) => `${rank} ${id}`).join();
