import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CorpsBossModuleIdx as Idx } from '#net/protocol/CorpsBossModuleIdx';
import { CorpsBossFacade } from './CorpsBossFacade';
import { CorpsBossModule } from './CorpsBossModule';
import type { BossHealth } from './records';

const model = () => CorpsBossModule.ins;

/** What the player and the others do to the guild's boss. */
@SingletonM
export class CorpsBossNetCmd extends CorpsBossFacade {
  declare static readonly ins: CorpsBossNetCmd;

  getModuleInfo(): void {
    this.netGetModuleInfo((info) => model().initData(info));
  }

  /** What it gives the guild is pushed to the others only. */
  assistFight(times: number): void {
    this.netAssistFight(times, () => {
      model().change({ assistFightTimes: times });
      this.getModuleInfo();
    });
  }

  challenge(): void {
    this.netChallenge((challenge) => model().challengeS2C(challenge));
  }

  viewBox(): void {
    this.netViewBox((boxInfo) => model().change({ boxInfo }));
  }

  drawBoxReward(): void {
    const onDone = (rewards: readonly RewardRecord[]) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      model().change({ boxInfo: {} });
    };
    this.netDrawBoxReward(onDone, () => this.viewBox());
  }

  /** Claims all rewards that wait. */
  drawAchieveReward(): void {
    const ids = model().achievements.dueIds;
    this.netDrawAchieveReward(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      model().drawAchieveRewardS2C(ids);
    });
  }

  getRecords(): void {
    this.netGetRecords((records) => model().getRecordsS2C(records));
  }

  /** The push may also come to the player who has paid, so the record is asked for. */
  @PushNetCmd(Idx.PUSH_OTHER_ASSIST_FIGHT)
  pushPushOtherAssistFight(): void {
    model().load();
  }

  @PushNetCmd(Idx.PUSH_OTHER_CHALLENGE)
  pushPushOtherChallenge(health: BossHealth | null): void {
    if (health) model().pushOtherChallengeS2C(health);
  }
}
