import { Listener } from '#framework/core/Listener';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { UiSetting } from '#main/opening/UiSettings';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { isFunctionOpen } from '#model/isFunctionOpen';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { redKeyOf } from '#ui/frames/functionRed';
import { ActivityState } from './ActivityState';
import type { ActivityCharge, ActivityRecord } from './records';

export type ActivityConfig = TableRow<typeof ActivityTypeConfigLO>;

/**
 * One running activity: owns its record, answers the views, and takes the replies and pushes through its hooks. A type
 * overrides the hooks that it needs, with the types of its own replies. A parser never serves another activity.
 */
export class BaseActivityParser<Content = unknown> extends Listener {
  #vo!: ActivityRecord<Content>;
  #config: ActivityConfig | undefined;
  #uisettingLo: UiSetting | undefined;
  #state = ActivityState.NOT_START;

  /** For types whose requests depend on each other: any of them waits for any other, not only for its twin. */
  readonly isOneAtATime: boolean = false;

  /** A type that greets the player after the login opens its window here. */
  openPopFace?(): void;

  /** Called with every whole record. A type calls this first, then drops all that it had derived. */
  init(record: ActivityRecord<Content>): void {
    this.#vo = record;
    this.#config = ActivityTypeConfigLO.get(record.id);
    this.#uisettingLo = UiSettingLO.get(this.clientType);
    if (!this.#config) return;
    this.updateActivityState();
    this.unRegView();
    this.regView();
  }

  get Vo(): ActivityRecord<Content> {
    return this.#vo;
  }

  /** A record that came without one gets an empty one. */
  get content(): Content {
    this.#vo.content ??= {} as Content;
    return this.#vo.content;
  }

  get activityId(): number {
    return this.#vo.id;
  }

  get config(): ActivityConfig | undefined {
    return this.#config;
  }

  /** The UI id of its entry. */
  get clientType(): string {
    return this.#config?.clientType ?? 'NULL';
  }

  get uisettingLo(): UiSetting | undefined {
    return this.#uisettingLo;
  }

  get redId(): string | undefined {
    return this.#uisettingLo && redKeyOf(this.#uisettingLo);
  }

  /** The clock begins the activity; every later state comes with a new record or the server's push. */
  get state(): ActivityState {
    return this.#state;
  }

  get startTime(): number {
    return this.#vo.startTime;
  }

  get rewardTime(): number {
    return this.#vo.rewardTime;
  }

  get endTime(): number {
    return this.#vo.endTime;
  }

  /** Milliseconds until its end. */
  get reminTime(): number {
    return this.endTime - TimerMgr.time;
  }

  /** Gift types: everything has been bought. */
  get isChargedALL(): boolean {
    return false;
  }

  /** Gift types: `getShowTime` counts down to the daily reset. */
  get isShowTime(): boolean {
    return false;
  }

  isOpen(): boolean {
    return this.isRunning() && this.reminTime >= 0;
  }

  isShow(): boolean {
    return this.isOpen();
  }

  /** In steps of 24 hours from its start, the first is 1; -1 while it is not open. */
  getOpenDay(): number {
    return this.isOpen() ? this.elapsedDays : -1;
  }

  getShowTime(_kind = 0): string {
    return DateUtil.chineseCountDown(this.reminTime);
  }

  /** Lights or clears the red point of the entry: a type overrides this with `return this.setRed(…)`. */
  upDateRed(): boolean {
    return false;
  }

  // The guards of the requests. With `showTips` a type that refuses says why.

  isCanDraw(_itemId: Id, _showTips = false): boolean {
    return true;
  }

  isCanBuyGift(_goodsId: Id, _times: number, _showTips = false): boolean {
    return true;
  }

  isCanBuyChargeGood(_itemId: Id | null, _showTips = false): boolean {
    return true;
  }

  // Good replies. Their rewards are in the player's models already, but a type has to show them.

  /** Not called for an empty reply. */
  updateAcitivityDraw(_content: unknown, _extra: readonly unknown[]): void {
    this.upDateRed();
  }

  /** The rewards of a task have been shown. */
  updateTaskRewardVo(_taskId: Id | null): void {}

  updateActivityBuyGoods(_content: unknown, _extra: readonly unknown[]): void {}

  updateActivityOperate(_content: unknown, _itemId: Id | null, _otherParams: unknown): void {
    this.upDateRed();
  }

  updateActivityLottery(
    _content: unknown,
    _useDiamond: boolean | null,
    _free: boolean | null,
    _watchAdvertisement: boolean,
  ): void {}

  updateWatchAdvertimentDouble(_activityId: Id, _multiple: number, _paramId: Id | null, _content: unknown): void {
    this.upDateRed();
  }

  battleDataBackHandler(_content: unknown, _extra: readonly unknown[]): void {}

  fakeFightBackHandler(_content: unknown, _extra: readonly unknown[]): void {}

  // Pushes, and what happens around it.

  updateActivityBuyChargeGood(_charge: ActivityCharge): void {
    this.upDateRed();
  }

  updateActivityGlobalInfoChange(_info: unknown): void {
    this.upDateRed();
  }

  updateActivityInfo(content: Content): void {
    this.#vo.content = content;
    this.upDateRed();
  }

  /** Takes the content of the new day. */
  updateZoreActivityInfo(content: Content): void {
    this.updateActivityInfo(content);
  }

  /** Called after every change of the bag, and the idle battle changes it all the time: keep it cheap. */
  updateItemChange(): void {}

  /** Called at midnight. */
  zeroUpdate(): void {}

  updateActivity(record: ActivityRecord<Content>): void {
    this.init(record);
  }

  updateState(state: ActivityState): void {
    this.#state = state;
  }

  /** The activity has gone. A view that still holds the parser reads its last record, and finds the activity closed. */
  disposeObj(): void {
    this.#state = ActivityState.STOP;
    this.#uisettingLo = undefined;
    this.unRegView();
    this.timer.clearAll(this);
  }

  /** Like `getOpenDay`, but also while the activity is not open. */
  protected get elapsedDays(): number {
    return Math.ceil((TimerMgr.time - this.startTime) / DateUtil.ONE_DAY);
  }

  /** Judges by the activity's state and its condition, whatever the clock says. */
  protected isRunning(): boolean {
    const isOn = this.#state === ActivityState.START || this.#state === ActivityState.REWARD;
    return isOn && ConditionMgr.checkCondition(this.#config?.conditionId);
  }

  /** Switches the red point of its entry, which stays dark while the player can't open that. */
  protected setRed(hasReason: boolean): boolean {
    const { redId } = this;
    if (!redId) return hasReason;
    const isLit = hasReason && isFunctionOpen(this.clientType);
    RedPointMgr.ins.updateRedPoint(redId, isLit);
    return isLit;
  }

  private updateActivityState(): void {
    const now = TimerMgr.time;
    if (now < this.startTime) this.updateState(ActivityState.NOT_START);
    else if (now < this.rewardTime) this.updateState(ActivityState.START);
    else this.updateState(now < this.endTime ? ActivityState.REWARD : ActivityState.STOP);
  }
}
