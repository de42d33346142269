import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CorpsTrialModuleIdx as Idx } from '#net/protocol/CorpsTrialModuleIdx';
import { CorpsModule } from '../CorpsModule';
import { CorpsTrialFacade } from './CorpsTrialFacade';
import { CorpsTrialModule } from './CorpsTrialModule';
import type { AssistanceRecord, ChallengeRecord, TrialLevel, TrialMember } from './records';

const model = () => CorpsTrialModule.ins;

/** Counts of nothing may be left out of the server's record. */
const NOT_HELPED_YET = { beAssistedTimes: 0 };

/** What the player does in the guild's trial. A player who has been thrown out of the guild learns it here. */
@SingletonM
export class CorpsTrialNetCmd extends CorpsTrialFacade {
  declare static readonly ins: CorpsTrialNetCmd;

  challenge(): void {
    if (isMember()) this.netChallenge(({ battleInitInfo }) => model().challenge(battleInitInfo));
  }

  /** What was bought is used at once, if it can be. */
  buyChallengeTimes(): void {
    this.netBuyChallengeTimes(() => {
      model().updateChallengeTimes();
      if (model().canFight) this.challenge();
    });
  }

  /** With `isTap` the player waits for it. */
  async getCurLevelBoss(isTap: boolean): Promise<TrialLevel | undefined> {
    if (!isMember()) return undefined;
    const { ask } = isTap ? this.netGetCurLevelBoss.once : this.netGetCurLevelBoss;
    return (await ask())?.content;
  }

  viwChallengeRecord(level: number, isTap: boolean, onDone: (records: readonly ChallengeRecord[]) => void): void {
    if (!isMember()) return;
    const ask = isTap ? this.netViwChallengeRecord.once : this.netViwChallengeRecord;
    ask(level, (content) => onDone(content?.records ?? []));
  }

  viewAssistanceData(onDone: (members: readonly TrialMember[]) => void): void {
    if (!isMember()) return;
    this.netViewAssistanceData(({ datas }) => {
      const members = (datas ?? []).map((member) => ({ ...NOT_HELPED_YET, ...member }));
      model().updateBeAssistance(members);
      onDone(members);
    });
  }

  /** `onDone` gets those who could be helped. */
  assistance(memberId: Id, onDone: (helpedIds: readonly Id[]) => void): void {
    if (!isMember()) return;
    this.netAssistance([memberId], ({ successIds, rewardResults }) => {
      model().updateAssistance(successIds?.length ?? 0);
      if (rewardResults) RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
      onDone(successIds ?? []);
    });
  }

  viewAssistanceRecord(isTap: boolean, onDone: (records: readonly AssistanceRecord[]) => void): void {
    if (!isMember()) return;
    const ask = isTap ? this.netViewAssistanceRecord.once : this.netViewAssistanceRecord;
    ask((content) => onDone(content?.records ?? []));
  }

  @PushNetCmd(Idx.PUSH_BOSS_HP_CHANGE)
  pushPushBossHpChange(change: Pick<TrialLevel, 'level' | 'hpPercentage'> | null): void {
    if (change) model().updateBossHpChange(change);
  }

  /** Officers call the guild with a notice instead. */
  @PushNetCmd(Idx.PUSH_CONVENE)
  pushPushConvene(): void {}

  @PushNetCmd(Idx.PUSH_BE_ASSIST)
  pushPushBeAssist(): void {
    model().updateBeAssistance1();
  }
}

function isMember(): boolean {
  const { hasCrops } = CorpsModule.ins;
  if (!hasCrops) App.tips.toast('已被踢出帮派');
  return hasCrops;
}
