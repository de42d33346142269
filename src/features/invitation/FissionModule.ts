import { MVCRegister } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { type GameClubButton, weChatHost } from '#login/channel/minigame/MiniGameHost';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { FissionModuleIdx } from '#net/protocol/FissionModuleIdx';
import { FissionAccInviteRewardConfigLO } from '#tables/invitation/FissionAccInviteRewardConfigLO';
import { FissionDailyInviteRewardConfigLO } from '#tables/invitation/FissionDailyInviteRewardConfigLO';
import { lightFunction } from '#ui/frames/functionRed';
import { FissionMgr } from './FissionMgr';
import { FissionMsg, SubscribeMsg } from './FissionMsg';
import { CollectState, FirstReward, InviteTab } from './kinds';
import type { FissionInfo, Subscription } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    FissionModule: FissionModule;
  }
}

/** What the mini-game hosts add to the game: the record of it all, subscriptions, the favourite and the game club. */
@MVCRegister('FissionModule')
export class FissionModule extends BaseModule {
  declare static readonly ins: FissionModule;
  static override readonly moduleId = FissionModuleIdx.MODULE;

  /** Only `FissionMgr` changes its invitation fields. */
  info = complete();
  /** In this run the host has reported that the player added the game to the favourites. The server isn't told. */
  private isCollected = false;
  private gameClubBtn: GameClubButton | undefined;

  override onInit(info?: Partial<FissionInfo>): void {
    this.info = complete(info);
  }

  override onEnterGame(): void {
    if (this.isWxType()) FissionMgr.ins.start();
    this.announceCollect();
  }

  override onZeroHour(): void {
    if (this.isWxType()) FissionMgr.ins.zeroReset();
  }

  /** The channel has invitations. */
  isWxType(): boolean {
    return SdkFacade.checkFlag(ChannelFlag.FISSION_ON);
  }

  inviteIsOpen(): boolean {
    return this.isWxType() && ConditionMgr.checkConditionByUiId(UiId.FISSION_INVITE);
  }

  /** How often the player has shared the game today. */
  dailyProgress(): number {
    return this.info.dailyInviteTimes;
  }

  /** The invited players who have reached the level. */
  accProgress(): number {
    return this.info.invitees.length;
  }

  isDrawFirstReward(kind: FirstReward): boolean {
    return kind === FirstReward.INVITE ? this.info.drawFirstInvite : this.info.drawFirstShare;
  }

  /** A paid completion earns both rewards. */
  isCanDrawFirstReward(kind: FirstReward): boolean {
    const progress = kind === FirstReward.INVITE ? this.accProgress() : this.dailyProgress();
    return (progress > 0 || this.info.chargeFinishInviteTimes > 0) && !this.isDrawFirstReward(kind);
  }

  /** Paying for the completion would bring nothing: each reward is earned, if not taken already. */
  isFirstInviteComplete(): boolean {
    const isEarned = (kind: FirstReward) => this.isDrawFirstReward(kind) || this.isCanDrawFirstReward(kind);
    return this.info.chargeFinishInviteTimes > 0 || (isEarned(FirstReward.INVITE) && isEarned(FirstReward.SHARE));
  }

  /** The rewards of the daily or the friends' tab. A row's id is its threshold. */
  rewardLos(tab: InviteTab) {
    return (tab === InviteTab.DAILY ? FissionDailyInviteRewardConfigLO : FissionAccInviteRewardConfigLO).getAll();
  }

  progressOf(tab: InviteTab): number {
    return tab === InviteTab.DAILY ? this.dailyProgress() : this.accProgress();
  }

  isDrawReward(rowId: number, tab: InviteTab): boolean {
    return (tab === InviteTab.DAILY ? this.info.drewDailyInviteReward : this.info.drewAccInviteReward).includes(rowId);
  }

  isCanDrawReward(rowId: number, tab: InviteTab): boolean {
    return this.progressOf(tab) >= rowId && !this.isDrawReward(rowId, tab);
  }

  firstRedPoint(): boolean {
    return this.isCanDrawFirstReward(FirstReward.INVITE) || this.isCanDrawFirstReward(FirstReward.SHARE);
  }

  dailyRedPoint(): boolean {
    return this.hasRewardIn(InviteTab.DAILY);
  }

  accRedPoint(): boolean {
    return this.hasRewardIn(InviteTab.FRIENDS);
  }

  inviteRedPoint(): void {
    const isLit = this.firstRedPoint() || this.dailyRedPoint() || this.accRedPoint();
    lightFunction(UiId.FISSION_INVITE, isLit);
  }

  get drawFirstSubscribe(): boolean {
    return this.info.drawFirstSubscribe;
  }

  isSubscribe(kind: string): boolean {
    return !!this.info.subscribeInfo[kind];
  }

  onSubscribe(kind: string, { subscribe }: Subscription): void {
    this.info.subscribeInfo[kind] = subscribe;
    this.updateModel(SubscribeMsg.ON_SUBSCRIBE);
  }

  onDrawFirstSubscribeReward(): void {
    this.info.drawFirstSubscribe = true;
    this.updateModel(SubscribeMsg.ON_DRAW_REWARD);
  }

  isOpenCollect(): boolean {
    return (
      SdkFacade.checkFlag(ChannelFlag.COLLECT_SHARE_ON) &&
      ConditionMgr.checkConditionByUiId(UiId.ENSHRINE) &&
      !this.info.drawCollectReward
    );
  }

  getCollectRewardState(): CollectState {
    if (this.info.drawCollectReward) return CollectState.CLAIMED;
    return this.isCollected ? CollectState.CLAIMABLE : CollectState.NOT_COLLECTED;
  }

  /** For the channel's adapter: the player has added the game to the favourites. */
  wxClickCollectBtn(): void {
    this.isCollected = true;
    this.announceCollect();
  }

  updateDrawCollectReward(): void {
    this.info.drawCollectReward = true;
    this.announceCollect();
  }

  /** Lays the host's own button over one of ours; the host answers its taps. In the host's pixels. */
  createGameClubBtn(left: number, top: number, width: number, height: number): void {
    this.destroyGameClubBtn();
    const style = { left, top, width, height };
    this.gameClubBtn = weChatHost()?.createGameClubButton?.({ type: 'text', text: '', style });
  }

  destroyGameClubBtn(): void {
    this.gameClubBtn?.destroy();
    this.gameClubBtn = undefined;
  }

  private hasRewardIn(tab: InviteTab): boolean {
    return this.rewardLos(tab).some(({ id }) => this.isCanDrawReward(id, tab));
  }

  private announceCollect(): void {
    RedPointMgr.ins.updateRedPoint(UiId.ENSHRINE, this.getCollectRewardState() === CollectState.CLAIMABLE);
    this.updateModel(FissionMsg.FISSION_COLLECT_UPDATE);
  }
}

function complete(info?: Partial<FissionInfo>): FissionInfo {
  return {
    drawFirstInvite: false,
    drawFirstShare: false,
    dailyInviteTimes: 0,
    drewDailyInviteReward: [],
    drewAccInviteReward: [],
    invitees: [],
    chargeFinishInviteTimes: 0,
    drawFirstSubscribe: false,
    subscribeInfo: {},
    drawCollectReward: false,
    ...info,
  };
}
