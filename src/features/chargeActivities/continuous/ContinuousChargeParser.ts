import { ActivityModule } from '#features/activity/ActivityModule';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { OrderModule } from '#features/payment/OrderModule';
import { OrderMsg } from '#features/payment/OrderMsg';
import { paidFen } from '#features/payment/price';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { ContinuousChargeBaseConfigLO } from '#tables/chargeActivities/ContinuousChargeBaseConfigLO';
import { ContinuousChargeConfigLO } from '#tables/chargeActivities/ContinuousChargeConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { ContinuousChargeContent, Drawn, MoneyTimes } from '../records';

export type DayReward = TableRow<typeof ContinuousChargeConfigLO>;

/** Counts the days on which each of three amounts was charged; every count has its reward. */
export class ContinuousChargeParser extends BaseActivityParser<ContinuousChargeContent> {
  override regView(): void {
    this.regViewFun(OrderModule.ins, OrderMsg.MONEY_CHANGE, this.addCharges);
  }

  get baseLo() {
    return ContinuousChargeBaseConfigLO.getMultiOne(['activityId'], [this.activityId]);
  }

  /** One row for each day: those of the last amount that has any. */
  get los(): DayReward[] {
    const ofAmounts = (this.baseLo?.moneys ?? []).map((money) => this.rows.filter((row) => row.needMoney === money));
    return ofAmounts.filter((rows) => rows.length > 0).at(-1) ?? [];
  }

  /** What was charged today, in fen: hundredths of a yuan. */
  get toDayChargeNum(): number {
    return this.info.money ?? 0;
  }

  /** The rewards of later days can't be claimed yet. */
  get unlockDay(): number {
    return this.elapsedDays;
  }

  getDayReward(day: number): DayReward[] {
    return this.rows.filter((row) => row.day === day);
  }

  /** On how many days that amount was charged. */
  getChargeCount(money: number): number {
    return this.info.moneyTimes?.[money] ?? 0;
  }

  dayRewardIsReceive(rowId: Id): boolean {
    return hasId(this.info.draws, rowId);
  }

  getDayRewardCanReceive(rowId: Id): boolean {
    const row = ContinuousChargeConfigLO.get(rowId);
    return !!row && !this.dayRewardIsReceive(rowId) && row.day <= this.getChargeCount(row.needMoney);
  }

  stateOf({ id, day }: DayReward): ClaimState {
    if (day > this.unlockDay) return ClaimState.LOCKED;
    return claimStateOf(this.getDayRewardCanReceive(id), this.dayRewardIsReceive(id));
  }

  override isCanDraw(rowId: Id): boolean {
    return this.getDayRewardCanReceive(rowId);
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.rows.some((row) => this.stateOf(row) === ClaimState.CLAIMABLE));
  }

  override updateAcitivityDraw({ rewardResults }: Drawn, [rowId]: [Id]): void {
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    this.info.draws = withIds(this.info.draws, rowId);
    this.upDateRed();
  }

  /** The new counts alone, as after a charge, or the whole content. */
  override updateActivityInfo(news: ContinuousChargeContent | MoneyTimes): void {
    super.updateActivityInfo(isContent(news) ? news : { info: { ...this.info, moneyTimes: news } });
  }

  override zeroUpdate(): void {
    this.info.money = 0;
  }

  private get info(): NonNullable<ContinuousChargeContent['info']> {
    this.content.info ??= {};
    return this.content.info;
  }

  private get rows(): readonly DayReward[] {
    const base = this.baseLo;
    return base ? ContinuousChargeConfigLO.getMulti(['baseId'], [base.id]) : [];
  }

  private addCharges(_type: string, payments?: number[]): void {
    const fen = paidFen(payments);
    if (fen === 0) return;
    this.info.money = this.toDayChargeNum + fen;
    ActivityModule.ins.notifyActivityMainChange();
  }
}

function isContent(news: ContinuousChargeContent | MoneyTimes): news is ContinuousChargeContent {
  return 'info' in news;
}
