import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { SocialityModuleIdx as Idx } from '#net/protocol/SocialityModuleIdx';
import type { FriendPage, FriendRecord, SocialityInfo } from './records';
import { SocialityFacade } from './SocialityFacade';
import { SocialityModule } from './SocialityModule';

const model = () => SocialityModule.ins;

/** What the player does about friends. What is fetched is undefined when the server refuses. */
@SingletonM
export class SocialityNetCmd extends SocialityFacade {
  declare static readonly ins: SocialityNetCmd;

  async getModuleInfo(): Promise<SocialityInfo | undefined> {
    const info = (await this.netGetModuleInfo.ask())?.content;
    if (info) model().setInfo(info);
    return info;
  }

  async getFriends(page: number): Promise<FriendPage | undefined> {
    const answer = await this.netGetFriends.ask(page);
    return answer && (answer.content?.friends ?? {});
  }

  async blackList(page: number): Promise<FriendPage | undefined> {
    const answer = await this.netGetBlacks.ask(page);
    return answer && (answer.content ?? {});
  }

  async getApplyList(page: number): Promise<FriendPage | undefined> {
    const answer = await this.netGetApplys.ask(page);
    return answer && (answer.content ?? {});
  }

  async commendFriend(): Promise<FriendRecord[] | undefined> {
    return (await this.netRecommendFriend.ask())?.content;
  }

  /** Null when nobody bears the name. */
  async search(name: string): Promise<FriendRecord | null | undefined> {
    const answer = await this.netSearch.ask(name);
    return answer && (answer.content ?? null);
  }

  async searchByShortId(shortId: number): Promise<FriendRecord | null | undefined> {
    return (await this.netSearchByShortId.ask(shortId))?.content;
  }

  /** Asks several players. If one of them can't be asked, nobody is. */
  applyFriend(ids: readonly Id[]): void {
    const objection = ids.map(objectionTo).find((text) => text);
    if (objection) App.tips.toast(objection);
    else this.netApplyFriend(ids, () => model().applyFriend(ids));
  }

  removeFriend(id: Id): void {
    this.netRemoveFriend(id, () => model().removeFriend(id));
  }

  addToBlacklist(id: Id): void {
    this.netAddToBlacklist(id, (record) => model().addToBlacklist(record));
  }

  removeBlacklist(id: Id): void {
    this.netRemoveBlacklist(id, () => model().removeBlackList(id));
  }

  refuseApply(id: Id): void {
    this.netRefuseApply(id, () => model().refuseApply(id));
  }

  agreeApply(id: Id): void {
    if (model().isFriendLimit) App.tips.toast('好友数量已达到上限');
    else this.netAgreeApply(id, () => model().agreeApply(id));
  }

  oneKeyReject(): void {
    this.netOneKeyReject(() => model().refuseAllApply());
  }

  oneKeyAgreeApply(): void {
    this.netOneKeyAgreeApply(() => model().agreeAllApply());
  }

  sendPoint(id: Id): void {
    this.netSendPoint(id, () => model().sendPoint(id));
  }

  autoSendPoint(onSent?: () => void): void {
    this.netAutoSendPoint(() => {
      model().sendPointToAll();
      onSent?.();
    });
  }

  drawPoint(): void {
    this.netDrawPoint(({ actionPoints, rewardResults }) => {
      model().receiveAllPoints(actionPoints ?? []);
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    });
  }

  drawFriendPoint(id: Id): void {
    this.netDrawFriendPoint(id, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      model().receivePointFrom(id);
    });
  }

  @PushNetCmd(Idx.PUSH_LOGIN)
  pushLogin({ id }: { id: Id }): void {
    model().onPlayerLoginPush(id);
  }

  @PushNetCmd(Idx.PUSH_LOGOUT)
  pushLogout({ id }: { id: Id }): void {
    model().onPlayerLogoutPush(id);
  }

  @PushNetCmd(Idx.PUSH_SEND_POINT)
  pushSendPoint(giverId: Id): void {
    model().onPointSendPush(giverId);
  }

  @PushNetCmd(Idx.PUSH_APPLY)
  pushApply(): void {
    void model().onApplyPush();
  }

  @PushNetCmd(Idx.PUSH_REMOVE)
  pushRemove(removerId: Id): void {
    model().onSelfBeRemovedPush(removerId);
  }

  @PushNetCmd(Idx.PUSH_AGREE_APPLY)
  pushAgreeApply(record: FriendRecord): void {
    model().onApplyAgreePush(record);
  }

  // The client has neither followers nor private chat.

  @PushNetCmd(Idx.PUSH_VIP_CHANGE)
  pushVipChange(): void {}

  @PushNetCmd(Idx.PUSH_BE_FOLLOW)
  pushPushBeFollow(): void {}

  @PushNetCmd(Idx.PUSH_CANCEL_FOLLOW)
  pushPushCancelFollow(): void {}

  @PushNetCmd(Idx.PUSH_PRIVATE_CHAT)
  pushPrivateChat(): void {}
}

function objectionTo(id: Id): string | undefined {
  if (model().isInBlackList(id)) return '不能添加已拉黑的好友';
  if (model().isMyApply(id)) return '已经申请过了';
  return model().isSlef(id) ? '不能添加自己为好友' : undefined;
}
