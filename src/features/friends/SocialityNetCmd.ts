import { App } from '#framework/App';
import type { Id, Reply } from '#framework/Commands';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { onClaimed } from '#model/reward/onClaimed';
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
    const info = await contentOf<SocialityInfo>((done) => this.netGetModuleInfo(done));
    if (info) model().setInfo(info);
    return info;
  }

  async getFriends(page: number): Promise<FriendPage | undefined> {
    return (await contentOf<{ friends: FriendPage }>((done) => this.netGetFriends(page, done)))?.friends;
  }

  blackList(page: number): Promise<FriendPage | undefined> {
    return contentOf((done) => this.netGetBlacks(page, done));
  }

  getApplyList(page: number): Promise<FriendPage | undefined> {
    return contentOf((done) => this.netGetApplys(page, done));
  }

  commendFriend(): Promise<FriendRecord[] | undefined> {
    return contentOf((done) => this.netRecommendFriend(done));
  }

  search(name: string): Promise<FriendRecord | null | undefined> {
    return contentOf((done) => this.netSearch(name, done));
  }

  searchByShortId(shortId: number): Promise<FriendRecord | null | undefined> {
    return contentOf((done) => this.netSearchByShortId(shortId, done));
  }

  /** One player who can't be asked stops the whole request. */
  applyFriend(ids: readonly Id[]): void {
    const objection = ids.map(objectionTo).find((text) => text);
    if (objection) App.tips.toast(objection);
    else this.netApplyFriend(ids, ({ code }) => code === 0 && model().applyFriend(ids));
  }

  removeFriend(id: Id): void {
    this.netRemoveFriend(id, ({ code }) => code === 0 && model().removeFriend(id));
  }

  addToBlacklist(id: Id): void {
    this.netAddToBlacklist(id, ({ code, content }) => code === 0 && model().addToBlacklist(content));
  }

  removeBlacklist(id: Id): void {
    this.netRemoveBlacklist(id, ({ code }) => code === 0 && model().removeBlackList(id));
  }

  refuseApply(id: Id): void {
    this.netRefuseApply(id, ({ code }) => code === 0 && model().refuseApply(id));
  }

  agreeApply(id: Id): void {
    if (model().isFriendLimit) App.tips.toast('好友数量已达到上限');
    else this.netAgreeApply(id, ({ code }) => code === 0 && model().agreeApply(id));
  }

  oneKeyReject(): void {
    this.netOneKeyReject((code) => code === 0 && model().refuseAllApply());
  }

  oneKeyAgreeApply(): void {
    this.netOneKeyAgreeApply((code) => code === 0 && model().agreeAllApply());
  }

  sendPoint(id: Id): void {
    this.netSendPoint(id, ({ code }) => code === 0 && model().sendPoint(id));
  }

  autoSendPoint(onSent?: () => void): void {
    this.netAutoSendPoint(({ code }) => {
      if (code !== 0) return;
      model().sendPointToAll();
      onSent?.();
    });
  }

  drawPoint(): void {
    this.netDrawPoint(({ code, content }) => {
      if (code !== 0) return;
      model().receiveAllPoints(content.actionPoints ?? []);
      RewardModel.ins.writeIn(content.rewardResults, RewardWriteMode.TIPS);
    });
  }

  drawFriendPoint(id: Id): void {
    this.netDrawFriendPoint(
      id,
      onClaimed(() => model().receivePointFrom(id)),
    );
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

function contentOf<Content>(send: (done: (reply: Reply<Content>) => void) => void): Promise<Content | undefined> {
  return new Promise((resolve) => send(({ code, content }) => resolve(code === 0 ? content : undefined)));
}

function objectionTo(id: Id): string | undefined {
  if (model().isInBlackList(id)) return '不能添加已拉黑的好友';
  if (model().isMyApply(id)) return '已经申请过了';
  return model().isSlef(id) ? '不能添加自己为好友' : undefined;
}
