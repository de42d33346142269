import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityRecord } from '#features/activity/records';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import type { Id } from '#framework/requests/Commands';
import { RequestLock } from '#framework/requests/RequestLock';
import { hasId, withIds } from '#framework/tally';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { TableRow } from '#tables/core/TableRow';
import { OnlineGiftBaseConfigLO } from '#tables/gifts/OnlineGiftBaseConfigLO';
import type { GiftDrawn, OnlineGiftContent } from '../records';
import { DayGiftView } from './view/DayGiftView';

type OnlineGift = TableRow<typeof OnlineGiftBaseConfigLO>;

/** The login has to be through before it is known what is open. */
const START_DELAY_MS = 1000;

/** A chain of gifts for the minutes online since the last claim. Each is claimed after a video. */
export class OnlineGiftParser extends BaseActivityParser<OnlineGiftContent> {
  /** Told on `ActivityModule` when a gift has become ready. */
  static readonly ONLINE_GUFT_STATE_UPDATE = 'ONLINE_GUFT_STATE_UPDATE';

  private readonly drawLock = new RequestLock({ timeoutMs: 200 });
  private readonly deadline = new Deadline();

  /** The day gift, while one is ready. */
  static get ready(): OnlineGiftParser | undefined {
    const parser = ActivityModule.ins.getActivityByUiId(UiId.DAY_GIFT, OnlineGiftParser);
    return parser?.isShow() ? parser : undefined;
  }

  static isOpenGift(): boolean {
    return !!OnlineGiftParser.ready;
  }

  override init(record: ActivityRecord<OnlineGiftContent>): void {
    super.init(record);
    this.stopTimers();
    if (this.uisettingLo) this.timer.once(START_DELAY_MS, this, this.runOnceOpen);
  }

  /** The player's time online, in whole minutes. */
  get nowTime(): number {
    return Math.floor(this.onlineMs / DateUtil.ONE_MINUE);
  }

  giftLos(): readonly OnlineGift[] {
    return OnlineGiftBaseConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  curGiftLo(): OnlineGift | undefined {
    return this.giftLos().find(({ id }) => !hasId(this.content.draws, id));
  }

  /** The gifts that are not claimed. */
  onDrawIds(): number[] {
    return this.giftLos().flatMap(({ id }) => (hasId(this.content.draws, id) ? [] : id));
  }

  purchaseState(giftId: Id): ClaimState {
    const minutes = OnlineGiftBaseConfigLO.get(giftId)?.onlineTime ?? Infinity;
    return claimStateOf(this.nowTime >= minutes, hasId(this.content.draws, giftId));
  }

  override isCanDraw(giftId: Id): boolean {
    return this.purchaseState(giftId) === ClaimState.CLAIMABLE;
  }

  override isOpen(): boolean {
    return (
      super.isOpen() &&
      ConditionMgr.checkConditionByUiId(this.clientType) &&
      AdvertisementModule.ins.checkOpen() &&
      !!this.curGiftLo()
    );
  }

  override isShow(): boolean {
    const gift = this.curGiftLo();
    return !!gift && this.isOpen() && this.isCanDraw(gift.id);
  }

  drawItemReward(activityId: Id, giftId: Id): void {
    if (this.drawLock.take()) ActivityNetCmd.ins.drawItemReward(activityId, giftId, giftId);
  }

  override upDateRed(): boolean {
    return this.setRed(this.isShow());
  }

  override updateAcitivityDraw({ rewardResults }: GiftDrawn, [giftId]: [Id]): void {
    if (!hasId(this.content.draws, giftId)) this.countAnew(withIds(this.content.draws, giftId));
    DayGiftView.closeUI();
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
  }

  override updateActivityInfo(content: OnlineGiftContent): void {
    super.updateActivityInfo(content);
    this.runOnlineTimer();
  }

  override zeroUpdate(): void {
    this.countAnew([]);
  }

  override disposeObj(): void {
    this.stopTimers();
    super.disposeObj();
  }

  private get onlineMs(): number {
    const { onlineTime = 0, loginTime } = this.content;
    return onlineTime + TimerMgr.time - loginTime;
  }

  private countAnew(draws: Id[]): void {
    this.updateActivityInfo({ ...this.content, draws, onlineTime: 0, loginTime: TimerMgr.time });
  }

  private runOnceOpen(): void {
    ConditionMgr.regViewFunByUiSettingId(this.clientType, this, this.runOnlineTimer);
  }

  private runOnlineTimer(): void {
    this.deadline.clear();
    const gift = this.curGiftLo();
    if (!gift || !this.isOpen()) return;
    const leftMs = gift.onlineTime * DateUtil.ONE_MINUE - this.onlineMs;
    if (leftMs <= 0) this.tellReady();
    else this.deadline.set(TimerMgr.time + leftMs, () => this.runOnlineTimer());
  }

  private tellReady(): void {
    this.upDateRed();
    ActivityModule.ins.updateModel(OnlineGiftParser.ONLINE_GUFT_STATE_UPDATE);
  }

  private stopTimers(): void {
    this.deadline.clear();
    this.timer.clearAll(this);
    ConditionMgr.unRegViewUiSettingId(this.clientType, this);
  }
}
