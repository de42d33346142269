import { RichText } from '#engine/text/RichText';
import { ChatModule } from '#features/chat/ChatModule';
import { ChatTargetType } from '#features/chat/records';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { CorpsFlag } from '#model/guild/CorpsFlagBaseCell';
import { offered } from '#model/lateModel';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CorpsModuleIdx as Idx } from '#net/protocol/CorpsModuleIdx';
import { CorpsFacade } from './CorpsFacade';
import { CorpsHelper } from './CorpsHelper';
import { CorpsJobType } from './CorpsJobType';
import { CorpsModule } from './CorpsModule';
import { CorpsMsg } from './CorpsMsg';
import type { CorpsTerms } from './guildRules';
import { CorpsListWin } from './members/CorpsListWin';
import type { Corps, CorpsLog, CorpsMember, CorpsPage, CorpsRankPage, OtherCorps } from './records';

declare module '#model/lateModel' {
  interface Managers {
    CorpsNetCmd: CorpsNetCmd;
  }
}

/** A chief can't leave others behind. The code comes as the content of a good reply. */
const CHIEF_MUST_STAY = -34038;
export const PAGE_SIZE = 10;

const model = () => CorpsModule.ins;
const showRewards = (rewards: readonly RewardRecord[]) => RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);

/** What the player does in guilds, and what others do in theirs. A push tells only what has changed: it is asked for anew. */
@offered('CorpsNetCmd')
@SingletonM
export class CorpsNetCmd extends CorpsFacade {
  declare static readonly ins: CorpsNetCmd;

  /** `onDone` runs when the model knows where the player belongs. */
  getModuleInfo(onDone?: () => void): void {
    this.netGetModuleInfo((info) => {
      model().initData(info);
      if (model().hasCrops) {
        this.loadCorpsMembers();
        this.getCorpsApplyList();
      }
      onDone?.();
    });
  }

  getRanking(page: number, onPage: (content: CorpsRankPage) => void): void {
    this.netGetRanking(page, PAGE_SIZE, (content) => onPage(content ?? {}));
  }

  search(page: number, name: string, onPage: (content: CorpsPage) => void): void {
    this.netSearch(page, PAGE_SIZE, name || undefined, (content) => onPage(content ?? {}));
  }

  /** `onRefused`: the guild is no more. */
  viewOtherCorps(corpsId: Id, onDone: (other: OtherCorps) => void, onRefused?: () => void): void {
    this.netViewOtherCorps(corpsId, (other) => other && onDone(other), onRefused);
  }

  createApply(corpsId: Id): void {
    this.netCreateApply(corpsId, () => model().noteApplied(corpsId, true));
  }

  cancelApply(corpsId: Id): void {
    this.netCancelApply(corpsId, () => model().noteApplied(corpsId, false));
  }

  /** The server chooses the guilds and doesn't say which. */
  oneKeyApply(): void {
    this.netOneKeyApply(() => this.loadCorpsMember());
  }

  getCorpsApplyList(): void {
    this.netGetCorpsApplyList((applicants) => model().upCorpsApplyVos(applicants));
  }

  approveApply(targetId: Id, agree: boolean): void {
    const onDone = () => {
      model().removeApplyVo(targetId);
      this.loadGuildAgain();
    };
    this.netApproveApply(targetId, agree, onDone, () => this.getCorpsApplyList());
  }

  onKeyApproveApply(agree: boolean): void {
    const onDone = () => {
      // An applicant for whom there was no seat goes on waiting.
      this.getCorpsApplyList();
      this.loadGuildAgain();
    };
    this.netOnKeyApproveApply(agree, onDone, () => this.getCorpsApplyList());
  }

  /** The server takes the two settings one by one. What closes the guild's doors goes first, and a refusal ends it. */
  reqApplyLimit({ autoApprove, applyLevelLimit }: CorpsTerms): void {
    const corps = model().corpsVo;
    if (!corps || !CorpsHelper.checkApplyCon()) return;
    const setAuto = (then?: () => void) => {
      if (corps.autoApprove === autoApprove) then?.();
      else
        this.netUpdateAutoApply(autoApprove, (stored) => {
          model().changeCorps({ autoApprove: stored });
          then?.();
        });
    };
    const setLevel = (then?: () => void) => {
      if (corps.applyLevelLimit === applyLevelLimit) then?.();
      else
        this.netUpdateApplyLevelLimit(applyLevelLimit, (stored) => {
          model().changeCorps({ applyLevelLimit: stored });
          then?.();
        });
    };
    if (applyLevelLimit > 0) setAuto(setLevel);
    else setLevel(setAuto);
  }

  createCorps(name: string, flag: CorpsFlag, { autoApprove, applyLevelLimit }: CorpsTerms): void {
    const { icon, backgroundId, colorId } = flag;
    this.netCreateCorps(name, icon, backgroundId, colorId, undefined, autoApprove, applyLevelLimit, (paid) => {
      RewardModel.ins.writeIn(paid);
      this.getModuleInfo();
    });
  }

  loadCorps(): void {
    if (model().hasCrops) this.netLoadCorps((corps) => model().upCorpsVo(corps));
  }

  changeName(name: string): void {
    this.netChangeName(name, () => model().changeCorps({ name }));
  }

  setCorpsPost(post: string): void {
    this.netSetCorpsPost(post, () => model().changeCorps({ post }));
  }

  changeIcon(flag: CorpsFlag): void {
    const { icon, backgroundId, colorId } = flag;
    this.netChangeIcon(icon, backgroundId, colorId, () => {
      model().changeCorps({ icon, backgroundId, colorId }, CorpsMsg.UPDATE_ICON);
      App.tips.toast('旗帜更换成功');
    });
  }

  loadCorpsLogs(onDone: (logs: readonly CorpsLog[]) => void): void {
    this.netLoadCorpsLogs((logs) => onDone(logs ?? []));
  }

  recruit(): void {
    this.netRecruit();
  }

  /** The player's own record, and with it all that may have changed. */
  loadCorpsMember(): void {
    this.netLoadCorpsMember((member) => {
      model().upMyMemberInfo(member);
      if (!model().hasCrops) return;
      this.loadCorps();
      this.getCorpsApplyList();
    });
  }

  loadCorpsMembers(name?: string): void {
    this.netLoadCorpsMembers(name, (members) => model().upMembers(members));
  }

  /** Requests the guild and its members again. Its fight power is the sum of theirs, and somebody may have joined. */
  loadGuildAgain(): void {
    this.loadCorps();
    this.loadCorpsMembers();
  }

  demiseCorps(targetId: Id): void {
    this.netDemiseCorps(targetId, () => model().bzChange(targetId));
  }

  reqSetMemberJob(targetId: Id, job: string): void {
    this.netSetMemberJob(targetId, job, () => model().changeJob(targetId, job));
  }

  /** The holder goes first, which frees the seat. */
  reqReplaceMemberJob(targetId: Id, holderId: Id, job: string): void {
    const { name } = CorpsJobType.MEMBER;
    this.netSetMemberJob(holderId, name, () => {
      model().changeJob(holderId, name);
      if (CorpsHelper.checkCanSetJobType(job)) this.reqSetMemberJob(targetId, job);
    });
  }

  fireMember(targetId: Id): void {
    this.netFireMember(
      targetId,
      () => {
        model().removeMemberById(targetId);
        this.loadCorps();
      },
      () => this.loadCorpsMembers(),
    );
  }

  exitCorps(onLeft: () => void): void {
    this.netExitCorps((code) => {
      if (code === CHIEF_MUST_STAY) {
        App.tips.toast('联盟还有其他成员，不能解散联盟');
        this.loadCorpsMembers();
      }
      if (code && code < 0) return;
      leave();
      App.tips.toast('成功退出家族');
      onLeft();
    });
  }

  corpsDonate(donateId: number, onLogs: (logs: readonly CorpsLog[]) => void): void {
    this.netCorpsDonate(donateId, ({ rewards, todayDonateTimes }) => {
      showRewards(rewards);
      model().corpsDonateHandlerS2C(donateId, todayDonateTimes);
      this.loadCorpsLogs(onLogs);
      this.loadCorpsMembers();
    });
  }

  drawActiveReward(boxId: number): void {
    this.netDrawActiveReward(boxId, (rewards) => {
      showRewards(rewards);
      model().drawActiveRewardHandlerS2C(boxId);
    });
  }

  drawDailyTaskReward(taskId: number): void {
    this.netDrawDailyTaskReward(taskId, (rewards) => {
      showRewards(rewards);
      model().noteTaskDrawn(taskId);
    });
  }

  drawAdvertisementReward(): void {
    this.netDrawAdvertisementReward((rewards) => {
      showRewards(rewards);
      model().updateModel(CorpsMsg.DAILY_TASK_FINISH);
    });
  }

  @PushNetCmd(Idx.PUSH_CORPS_CHANGED)
  pushCorpsChanged(): void {
    CorpsNetCmd.ins.loadCorps();
  }

  @PushNetCmd(Idx.PUSH_POST_CHANGED)
  pushPostChanged(): void {
    CorpsNetCmd.ins.loadCorps();
  }

  @PushNetCmd(Idx.PUSH_APPLY_CHANGED)
  pushApplyChanged(): void {
    CorpsNetCmd.ins.getCorpsApplyList();
  }

  @PushNetCmd(Idx.PUSH_MEMBER_CHANGED)
  pushMemberChanged(): void {
    CorpsNetCmd.ins.loadCorpsMembers();
    ConditionMgr.reset();
  }

  @PushNetCmd(Idx.PUSH_MEMBER_AND_CORPS_CHANGED)
  pushCorpsAndMemberChanged(): void {
    CorpsNetCmd.ins.loadCorpsMembers();
  }

  @PushNetCmd(Idx.PUSH_LOG_CHANGED)
  pushLogChanged(): void {
    model().updateModel(CorpsMsg.CORPS_LOG_UP);
  }

  /** The player has been thrown out. */
  @PushNetCmd(Idx.PUSH_FIRE_MEMBER)
  pushFireMember(): void {
    leave();
  }

  /** Right after a rise nothing is gathered yet, and may be left out. */
  @PushNetCmd(Idx.PUSH_CORPS_UPGRADE)
  pushCorpsUpgrade(rise: Pick<Corps, 'level' | 'exp'> | null): void {
    if (rise) model().changeCorps({ ...rise, exp: rise.exp ?? 0 }, CorpsMsg.CORPS_UP_LEVEL);
  }

  @PushNetCmd(Idx.PUSH_MEMBER_JOINED)
  pushMemberJoined(member: CorpsMember): void {
    if (isSameId(member.id, PlayerModule.ins.id)) {
      // A player who still looks at the list sees the guild's scene open instead.
      const isLooking = CorpsListWin.showing();
      const welcome = () => isLooking || App.tips.toast(`成功加入[${RichText.escape(model().corpsName)}]家族`);
      CorpsNetCmd.ins.getModuleInfo(welcome);
      return;
    }
    model().addMember(member);
    CorpsNetCmd.ins.loadCorps();
  }

  @PushNetCmd(Idx.PUSH_CHANGE_NAME)
  pushPushChangeName(name: string): void {
    model().changeCorps({ name });
  }

  @PushNetCmd(Idx.PUSH_CUR_ACTIVE)
  pushPushCurActive(dailyActive: number): void {
    model().changeCorps({ dailyActive }, CorpsMsg.DAILY_CORPS_ACTIVE);
  }

  /** The rewards are in their models already. */
  @PushNetCmd(Idx.PUSH_TASK_REWARD)
  pushPushTaskReward(): void {}

  @PushNetCmd(Idx.PUSH_OTHER_INITIATE_RECRUIT)
  pushPushOtherInitiateRecruit(): void {}

  @PushNetCmd(Idx.PUSH_CHANGE_ICON)
  pushChangeIcon(): void {}

  @PushNetCmd(Idx.PUSH_WAREHOUSE_CHANGED)
  pushWarehouseChanged(): void {}
}

/** The player has left: the chat of the guild goes, and so does what its level had opened. */
function leave(): void {
  model().exitCorps();
  ChatModule.ins.clearChatDataByChannel(ChatTargetType.CORPS);
  ConditionMgr.reset();
}
