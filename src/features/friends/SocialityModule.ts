import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { SocialityModuleIdx } from '#net/protocol/SocialityModuleIdx';
import { SocialityGlobalSettingLO } from '#tables/friends/SocialityGlobalSettingLO';
import { FriendList } from './FriendList';
import { FriendVo } from './FriendVo';
import type { FriendRecord, SocialityInfo } from './records';
import { SocialityMsg } from './SocialityMsg';
import { SocialityNetCmd } from './SocialityNetCmd';

declare module '#framework/modules/Modules' {
  interface Modules {
    SocialityModule: SocialityModule;
  }
}

/** Friends, applications, the blacklist and the points that friends give each other. All of it is fetched. */
@MVCRegister('SocialityModule')
export class SocialityModule extends BaseModule {
  declare static readonly ins: SocialityModule;
  static override readonly moduleId = SocialityModuleIdx.MODULE;

  readonly friends = new FriendList();
  readonly blacks = new FriendList();
  readonly applies = new FriendList();
  readonly recommends = new FriendList();
  private info: SocialityInfo | undefined;
  /** Players whom this one has asked to be a friend since the client was started. */
  private readonly myApplies = new Set<string>();

  /** The lists stay until their fresh pages replace them, so that the blacklist has no gap. */
  override onInit(info?: SocialityInfo): void {
    this.info = undefined;
    if (info) this.setInfo(info);
  }

  override onEnterGame(): void {
    ConditionMgr.regViewFunByUiSettingId(UiId.FRIEND, this, this.load);
  }

  override onZeroHour(): void {
    for (const { data } of this.friends.all) data.sendPoint = false;
    if (this.info) Object.assign(this.info, { hadActionPoints: [], receivePoint: 0 });
    this.announce(SocialityMsg.SEND_POINT);
  }

  get shortId(): number {
    return this.info?.shortId ?? 0;
  }

  get friendCount(): number {
    return this.info?.friends.length ?? 0;
  }

  get blackCount(): number {
    return this.info?.blacks.length ?? 0;
  }

  get applyCount(): number {
    return this.applies.size;
  }

  get actionPoints(): readonly Id[] {
    return this.info?.actionPoints ?? [];
  }

  get hadActionPoints(): readonly Id[] {
    return this.info?.hadActionPoints ?? [];
  }

  /** Points drawn today. */
  get receivePoint(): number {
    return this.info?.receivePoint ?? 0;
  }

  get isFriendLimit(): boolean {
    return this.friendCount >= SocialityGlobalSettingLO.FRIEND_COUNT_LIMIT;
  }

  get isReceivePointLimit(): boolean {
    return this.receivePoint >= SocialityGlobalSettingLO.Receive_Point_Limit;
  }

  isFriend(id: Id): boolean {
    return !!this.friends.get(id);
  }

  isInBlackList(id: Id): boolean {
    return !!this.blacks.get(id);
  }

  isMyApply(id: Id): boolean {
    return this.myApplies.has(`${id}`);
  }

  isSlef(id: Id): boolean {
    return isSameId(id, PlayerModule.ins.id);
  }

  getFriends(): FriendVo[] {
    return this.friends.all;
  }

  /** This and the next two fetch every page of their list. */
  async getFriendList(): Promise<FriendVo[]> {
    await this.friends.fetch((page) => SocialityNetCmd.ins.getFriends(page), this.info?.friends);
    return this.fetched(this.friends);
  }

  async getBlackList(): Promise<FriendVo[]> {
    await this.blacks.fetch((page) => SocialityNetCmd.ins.blackList(page), this.info?.blacks);
    return this.fetched(this.blacks);
  }

  async getApplyList(): Promise<FriendVo[]> {
    await this.applies.fetch((page) => SocialityNetCmd.ins.getApplyList(page));
    return this.fetched(this.applies);
  }

  async getRecommendList(refresh = false): Promise<FriendVo[]> {
    const records = refresh && (await SocialityNetCmd.ins.commendFriend());
    if (records) this.recommends.replace(records);
    return this.recommends.all;
  }

  // What follows is told by the server.

  setInfo(info: SocialityInfo): void {
    for (const list of ['friends', 'blacks', 'actionPoints', 'hadActionPoints'] as const) info[list] ??= [];
    info.receivePoint ??= 0;
    this.info = info;
  }

  applyFriend(ids: readonly Id[]): void {
    for (const id of ids) this.myApplies.add(`${id}`);
    App.tips.toast('申请成功');
    this.announce(SocialityMsg.APPLY);
  }

  removeFriend(id: Id): void {
    this.onSelfBeRemovedPush(id);
  }

  addToBlacklist(record: FriendRecord): void {
    addOnce(this.info?.blacks, record.id);
    this.blacks.add(this.dropFriend(record.id) ?? FriendVo.create(record));
    App.tips.toast('添加成功');
    this.announce(SocialityMsg.ADD_BLACK);
  }

  removeBlackList(id: Id): void {
    removeFirst(this.info?.blacks, id);
    const entry = this.blacks.remove(id);
    if (entry && this.isFriend(id)) this.friends.add(entry);
    App.tips.toast('移除成功');
    this.announce(SocialityMsg.REMOVE_BLACK);
  }

  refuseApply(id: Id): void {
    this.applies.remove(id);
    this.announce(SocialityMsg.REFUSE_APPLY);
  }

  refuseAllApply(): void {
    this.applies.replace([]);
    this.announce(SocialityMsg.REFUSE_APPLY);
  }

  async agreeApply(id: Id): Promise<void> {
    this.befriend(id, this.applies.get(id));
    this.announce(SocialityMsg.AGREE_APPLY);
    await this.getFriendList();
  }

  agreeAllApply(): void {
    for (const entry of this.applies.all) this.befriend(entry.id, entry);
    this.announce(SocialityMsg.AGREE_APPLY);
  }

  sendPoint(id: Id): void {
    const friend = this.friends.get(id);
    if (friend) friend.data.sendPoint = true;
    this.announce(SocialityMsg.SEND_POINT);
  }

  sendPointToAll(): void {
    for (const { data } of this.friends.all) data.sendPoint = true;
    this.announce(SocialityMsg.SEND_POINT);
  }

  receivePointFrom(id: Id): void {
    if (this.info && removeFirst(this.info.actionPoints, id)) this.info.receivePoint++;
    this.announce(SocialityMsg.RECEIVE_POINT);
  }

  /** The day's limit may leave some points waiting. */
  receiveAllPoints(stillWaiting: Id[]): void {
    if (!this.info) return;
    this.info.receivePoint += Math.max(0, this.info.actionPoints.length - stillWaiting.length);
    this.info.actionPoints = stillWaiting;
    this.announce(SocialityMsg.RECEIVE_POINT);
  }

  onPlayerLoginPush(id: Id): void {
    this.setOnline(id, true);
    this.announce(SocialityMsg.LOGIN_PUSH);
  }

  onPlayerLogoutPush(id: Id): void {
    this.setOnline(id, false);
    this.announce(SocialityMsg.LOGOUT_PUSH);
  }

  onPointSendPush(giverId: Id): void {
    this.info?.actionPoints.push(giverId);
    this.info?.hadActionPoints.push(giverId);
    this.announce(SocialityMsg.SEND_POINT);
  }

  async onApplyPush(): Promise<void> {
    await this.getApplyList();
    this.announce(SocialityMsg.APPLY_PUSH);
  }

  onSelfBeRemovedPush(id: Id): void {
    this.dropFriend(id);
    this.announce(SocialityMsg.DELETE);
  }

  onApplyAgreePush(record: FriendRecord): void {
    this.befriend(record.id, FriendVo.create(record));
    this.announce(SocialityMsg.AGREE_APPLY);
  }

  private async load(): Promise<void> {
    if (!(await SocialityNetCmd.ins.getModuleInfo())) return;
    await this.getFriendList();
    await this.getApplyList();
  }

  private fetched(list: FriendList): FriendVo[] {
    this.announce(SocialityMsg.REFRESH_LIST);
    return list.all;
  }

  private befriend(id: Id, entry: FriendVo | undefined): void {
    addOnce(this.info?.friends, id);
    this.applies.remove(id);
    if (entry && !this.isFriend(id)) this.friends.add(entry);
  }

  /** A former friend can be asked again. */
  private dropFriend(id: Id): FriendVo | undefined {
    this.myApplies.delete(`${id}`);
    removeFirst(this.info?.friends, id);
    return this.friends.remove(id);
  }

  private setOnline(id: Id, isOnline: boolean): void {
    const friend = this.friends.get(id);
    if (!friend) return;
    friend.data.online = isOnline;
    if (!isOnline) friend.data.logoutTime = TimerMgr.time;
  }

  /** Points never light the dot; applications do. */
  private announce(event: SocialityMsg): void {
    RedPointMgr.ins.updateRedPoint(RedPointId.FRIEND_LIST, false);
    RedPointMgr.ins.updateRedPoint(RedPointId.FRIEND_APPLY_LIST, this.applyCount > 0);
    this.updateModel(event);
  }
}

function addOnce(ids: Id[] | undefined, id: Id): void {
  if (!ids?.some((each) => isSameId(each, id))) ids?.push(id);
}

function removeFirst(ids: Id[] | undefined, id: Id): boolean {
  const at = ids?.findIndex((each) => isSameId(each, id)) ?? -1;
  if (at >= 0) ids?.splice(at, 1);
  return at >= 0;
}
