import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { OrderModule } from '#features/payment/OrderModule';
import { OrderMsg } from '#features/payment/OrderMsg';
import { paidFen } from '#features/payment/price';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { MidAutumnConfigLO } from '#tables/midAutumn/MidAutumnConfigLO';
import { MidAutumnRewardConfigLO } from '#tables/midAutumn/MidAutumnRewardConfigLO';

export type WishDay = TableRow<typeof MidAutumnConfigLO>;
export type Wish = TableRow<typeof MidAutumnRewardConfigLO>;

export interface MidAutumnContent {
  /** Money was charged today. */
  charge?: boolean;
  dailyResetTime?: number;
  /** The reward that was wished for, by the id of its day. */
  dayRewardSelect?: Record<string, Id>;
  /** The days whose reward was drawn, and those drawn once more for a charge. */
  draws?: Id[];
  chargeDraws?: Id[];
}

export enum WishState {
  /** The time to wish for this day hasn't come. */
  LOCKED,
  WISHING,
  /** The reward comes tomorrow. */
  WAITING,
  CLAIMABLE,
  CLAIMED,
  /** Nothing was wished for, or it wasn't drawn in time. */
  MISSED,
}

const REFUSALS: Readonly<Record<WishState, string>> = {
  [WishState.LOCKED]: '没有到达时间',
  [WishState.WISHING]: '没有选择奖励',
  [WishState.WAITING]: '没有到达时间',
  [WishState.CLAIMABLE]: '',
  [WishState.CLAIMED]: '已领取',
  [WishState.MISSED]: '没有选择奖励',
};

const MOST_DAYS = 7;

/** A wish for every day: made on the day before, drawn on its day, and once more after a charge on that day. */
export class MidAutumnParser extends BaseActivityParser<MidAutumnContent> {
  override regView(): void {
    this.regViewFun(OrderModule.ins, OrderMsg.MONEY_CHANGE, this.onMoneyChange);
  }

  getConfigLos(): readonly WishDay[] {
    return MidAutumnConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  getRewardsByConfigLo({ poolId }: WishDay): readonly Wish[] {
    return MidAutumnRewardConfigLO.getMulti(['poolId'], [poolId]);
  }

  getSelectRew({ id }: WishDay): Wish | undefined {
    const wishId = this.content.dayRewardSelect?.[id];
    return wishId === undefined ? undefined : MidAutumnRewardConfigLO.get(wishId);
  }

  /** The present day, in steps of 24 hours from the start; a day has begun at its very first moment. */
  override getOpenDay(): number {
    return this.isOpen() ? Math.floor((TimerMgr.time - this.startTime) / DateUtil.ONE_DAY) + 1 : -1;
  }

  /** How many days it has, in the same steps, at most as many as there are places. */
  getContinueDays(): number {
    return Math.min(MOST_DAYS, Math.ceil((this.endTime - this.startTime) / DateUtil.ONE_DAY));
  }

  getState(day: WishDay): WishState {
    const away = day.openDay - this.getOpenDay();
    const isChosen = !!this.getSelectRew(day);
    if (away > 1) return WishState.LOCKED;
    if (!isChosen) return away === 1 || (away === 0 && day.openDay === 1) ? WishState.WISHING : WishState.MISSED;
    if (away > 0) return WishState.WAITING;
    if (away === 0 && this.hasDraw(day)) return WishState.CLAIMABLE;
    return hasId(this.content.draws, day.id) ? WishState.CLAIMED : WishState.MISSED;
  }

  /** Draws the reward of a day, or says why not. */
  drawDay(day: WishDay): void {
    const state = this.getState(day);
    if (!this.isOpen()) App.tips.toast('活动已结束');
    else if (day.openDay < this.getOpenDay() && state !== WishState.CLAIMED) App.tips.toast('奖励已过期');
    else if (state !== WishState.CLAIMABLE) App.tips.toast(REFUSALS[state]);
    else ActivityNetCmd.ins.drawItemReward(this.activityId, day.id, day.id);
  }

  override upDateRed(): boolean {
    const isInviting = (day: WishDay) => [WishState.WISHING, WishState.CLAIMABLE].includes(this.getState(day));
    return this.setRed(this.isOpen() && this.getConfigLos().some(isInviting));
  }

  override updateActivityOperate(_content: unknown, dayId: Id, wishId: Id): void {
    this.content.dayRewardSelect = { ...this.content.dayRewardSelect, [dayId]: wishId };
    this.upDateRed();
  }

  /** The first draw of a day is the usual one, the second that for a charge. */
  override updateAcitivityDraw({ rewardResults }: { rewardResults: RewardRecord[] }, [dayId]: [Id]): void {
    const { content } = this;
    if (hasId(content.draws, dayId)) content.chargeDraws = withIds(content.chargeDraws, dayId);
    else content.draws = withIds(content.draws, dayId);
    RewardListScene.openTips(rewardResults);
    this.upDateRed();
  }

  override zeroUpdate(): void {
    this.content.charge = false;
    this.upDateRed();
  }

  private hasDraw({ id }: WishDay): boolean {
    const { draws, charge, chargeDraws } = this.content;
    return !hasId(draws, id) || (!!charge && !hasId(chargeDraws, id));
  }

  /** Only a payment comes with an amount. */
  private onMoneyChange(_type: string, payments?: number[]): void {
    if (paidFen(payments) === 0) return;
    this.content.charge = true;
    this.upDateRed();
    ActivityModule.ins.notifyActivityMainChange();
  }
}
