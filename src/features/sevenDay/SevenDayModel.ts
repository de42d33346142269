import { ActivityModule } from '#features/activity/ActivityModule';
import { OrderModule } from '#features/payment/OrderModule';
import { OrderMsg } from '#features/payment/OrderMsg';
import { paidFen, yuanOf } from '#features/payment/price';
import { VipModule } from '#features/vip/VipModule';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { TaskInfos } from '#main/tasks/records';
import { TaskBaseModel } from '#main/tasks/TaskBaseModel';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { TaskType } from '#main/tasks/TaskType';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import type { TableRow } from '#tables/core/TableRow';
import { SevenDayConfigLO } from '#tables/sevenDay/SevenDayConfigLO';
import { SevenDayRewardsConfigLO } from '#tables/sevenDay/SevenDayRewardsConfigLO';
import { SevenDayStageConfigLO } from '#tables/sevenDay/SevenDayStageConfigLO';
import { SevenDayTaskConfigLO } from '#tables/sevenDay/SevenDayTaskConfigLO';
import type { DayLuckyParser } from './DayLuckyParser';
import type { SevenDayInfo } from './records';
import { SevenDayMsg } from './SevenDayMsg';

export type SevenDayTask = TableRow<typeof SevenDayTaskConfigLO>;
export type SevenDayStage = TableRow<typeof SevenDayStageConfigLO>;
export type SevenDayGift = TableRow<typeof SevenDayRewardsConfigLO>;

/** The tabs before it hold the tasks of the teams 0 and 1. */
export const GIFT_TAB = 2;
const TABS = [0, 1, GIFT_TAB];

/** The tasks, stages and gifts of one seven-day activity. */
export class SevenDayModel extends TaskBaseModel {
  readonly taskInfos: TaskInfos;
  /** Its row of `SevenDayConfigLO`; without one it has no days. */
  readonly baseId: number | undefined;
  /** The present day, in steps of 24 hours from the start. Counted when the model is made and at midnight only. */
  nowDay = 0;

  constructor(
    readonly parser: DayLuckyParser,
    private readonly info: SevenDayInfo,
  ) {
    super(TaskType.SEVEN_DAY.name);
    this.taskInfos = info.taskMap ?? {};
    this.baseId = SevenDayConfigLO.getMultiOne(['activityId'], [parser.activityId])?.id;
    this.countDay();
  }

  override regView(): void {
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_STEP, this.updateRed);
    this.regViewFun(OrderModule.ins, OrderMsg.MONEY_CHANGE, this.upDateCharge);
  }

  get score(): number {
    return this.info.nowScore ?? 0;
  }

  /** In fen. */
  get money(): number {
    return this.info.money ?? 0;
  }

  get stageLos(): readonly SevenDayStage[] {
    return SevenDayStageConfigLO.getMulti(['baseId'], [this.baseId]);
  }

  /** All days from the first to the last that has tasks. */
  get days(): number[] {
    const days = SevenDayTaskConfigLO.getMulti(['baseId'], [this.baseId]).map(({ dayId }) => dayId);
    const first = Math.min(...days);
    return Array.from({ length: Math.max(...days) - first + 1 }, (_, index) => first + index);
  }

  tasksOf(day: number, team: number): readonly SevenDayTask[] {
    return SevenDayTaskConfigLO.getMulti(['baseId', 'dayId', 'team'], [this.baseId, day, team]);
  }

  giftsOf(day: number): readonly SevenDayGift[] {
    return SevenDayRewardsConfigLO.getMulti(['baseId', 'day'], [this.baseId, day]);
  }

  getAimState({ id, needScore }: SevenDayStage): ClaimState {
    return claimStateOf(this.score >= needScore, this.info.stageSet?.includes(id) ?? false);
  }

  /** How often it may still be bought. */
  timesLeft({ id, limitTimes }: SevenDayGift): number {
    return Math.max(0, limitTimes - (this.info.rewardMap?.[id] ?? 0));
  }

  /** How far the player is towards a gate; nothing for a gate that is not known. */
  getRateByType(type: string): number | undefined {
    if (type === 'VIP_LEVEL') return VipModule.ins.vip;
    return type === 'ACTIVITY_CHARGE' ? this.money : undefined;
  }

  /** Whether it has no gate, or the player has passed it. */
  checkBuyCondition({ type, content }: SevenDayGift, showToast = false): boolean {
    const rate = this.getRateByType(type);
    if (rate === undefined) return !type;
    if (rate >= Number(content)) return true;
    const need = type === 'VIP_LEVEL' ? `VIP达到${content}级` : `活动期间累计充值${yuanOf(Number(content))}元`;
    if (showToast) App.tips.toast(`${need}可购买`);
    return false;
  }

  /** A gift for money that is on sale counts as claimable too. */
  checkIsCanGet(gift: SevenDayGift): ClaimState {
    const isReached = !gift.costItems?.length && gift.day <= this.nowDay && this.checkBuyCondition(gift);
    return claimStateOf(isReached, this.timesLeft(gift) === 0);
  }

  /** Something waits there that costs nothing. */
  isTabLit(day: number, tab: number): boolean {
    if (tab !== GIFT_TAB) return this.tasksOf(day, tab).some(({ id }) => this.checkDraw(id));
    return this.giftsOf(day).some((gift) => !gift.chargeId && this.checkIsCanGet(gift) === ClaimState.CLAIMABLE);
  }

  isDayLit(day: number): boolean {
    return day <= this.nowDay && TABS.some((tab) => this.isTabLit(day, tab));
  }

  red(): boolean {
    for (let day = 1; day <= this.nowDay; day++) if (this.isDayLit(day)) return true;
    return this.stageLos.some((stage) => this.getAimState(stage) === ClaimState.CLAIMABLE);
  }

  /** Where the player finds the first thing to claim, or an unsold gift for money. */
  selectDayAndTabIndex(): [day: number, tab: number] {
    for (let day = 1; day <= this.nowDay; day++) {
      const tab = TABS.find((each) => this.isTabLit(day, each));
      if (tab !== undefined) return [day, tab];
      if (this.giftsOf(day).some((gift) => this.checkIsCanGet(gift) === ClaimState.CLAIMABLE)) return [day, GIFT_TAB];
    }
    return [1, 0];
  }

  drawTaskRewardHandlerS2C(taskId: number): void {
    this.onDrawTaskReward(taskId);
    this.info.nowScore = this.score + (SevenDayTaskConfigLO.get(taskId)?.score ?? 0);
    this.announce(SevenDayMsg.FINISH_TASK);
  }

  drawStageRewardHandlerS2C(stageId: number): void {
    this.info.stageSet = [...(this.info.stageSet ?? []), stageId];
    this.announce(SevenDayMsg.STAGE_REWARD);
  }

  purchaseHandlerS2C(rewardId: number): void {
    const { rewardMap } = this.info;
    this.info.rewardMap = { ...rewardMap, [rewardId]: (rewardMap?.[rewardId] ?? 0) + 1 };
    this.announce(SevenDayMsg.BUY_GIFT);
  }

  addDay(): void {
    this.countDay();
    this.announce(SevenDayMsg.DAY_UPDATE);
  }

  private upDateCharge(_event: string, payments?: number[]): void {
    if (!payments) return;
    this.info.money = this.money + paidFen(payments);
    this.announce(SevenDayMsg.MONEY_CHANGE);
  }

  /** Its record may come shortly before it starts, or at that very moment: its first day is the first from then on. */
  private countDay(): void {
    this.nowDay = Math.max(1, Math.ceil((TimerMgr.time - this.parser.startTime) / DateUtil.ONE_DAY));
  }

  private updateRed(): void {
    this.parser.upDateRed();
  }

  private announce(event: SevenDayMsg): void {
    this.updateRed();
    ActivityModule.ins.updateModel(event);
  }
}
