import { OrderModule } from '#features/payment/OrderModule';
import { OrderMsg } from '#features/payment/OrderMsg';
import { MINUTE_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { CostSOs } from '#model/reward/CostSOs';
import { SignModuleIdx } from '#net/protocol/SignModuleIdx';
import { SignCountersignSettingLO } from '#tables/sign/SignCountersignSettingLO';
import { SignSettingLO } from '#tables/sign/SignSettingLO';
import type { SignInfo } from './records';
import { SignDayVo } from './SignDayVo';
import { SignMsg } from './SignMsg';
import { SignNetCmd } from './SignNetCmd';

declare module '#framework/modules/Modules' {
  interface Modules {
    SignModule: SignModule;
  }
}

/** The calendar of this month. It is empty until the function is open and the server has answered. */
@MVCRegister('SignModule')
export class SignModule extends BaseModule {
  declare static readonly ins: SignModule;
  static override readonly moduleId = SignModuleIdx.MODULE;

  info: SignInfo | undefined;
  private days: readonly SignDayVo[] = [];
  private answeredAt = 0;

  override onEnterGame(): void {
    this.regViewFun(OrderModule.ins, OrderMsg.MONEY_CHANGE, this.announce);
    ConditionMgr.regViewFunByUiSettingId(UiId.SIGN, this, this.fetch);
  }

  override onZeroHour(): void {
    const { info } = this;
    if (!info) return;
    const isSameMonth = new Date(TimerMgr.time).getMonth() + 1 === info.nowMonth;
    // At a login around midnight the answer may count the new day before the server tells of it.
    const isYoung = TimerMgr.time - this.answeredAt < MINUTE_MS;
    if (!isYoung && isSameMonth && SignSettingLO.getMultiOne(['day'], [info.nowDay + 1])) info.nowDay++;
    else this.fetch();
    this.announce();
  }

  get currentDay(): number {
    return this.info?.nowDay ?? 0;
  }

  get signTimes(): number {
    return this.info?.signTimes ?? 0;
  }

  getMonthList(): readonly SignDayVo[] {
    return this.days;
  }

  getDayData(day: number): SignDayVo | undefined {
    return this.days.find((each) => each.day === day);
  }

  /** The price of the next missed day. Below the table it is the first row's, beyond it the last one's. */
  getCounterSignCost(): CostSOs | undefined {
    const made = this.info?.countersignTimes ?? 0;
    const rows = SignCountersignSettingLO.getAll();
    const above = rows.findIndex(({ id }) => id > made);
    return rows.at(above < 0 ? -1 : Math.max(0, above - 1))?.costItems;
  }

  /** Milliseconds that are left of the month. */
  getMonthReminTime(): number {
    const now = new Date(TimerMgr.time);
    return new Date(now.getFullYear(), now.getMonth() + 1).getTime() - 1 - now.getTime();
  }

  onSignInfo(info: SignInfo): void {
    this.info = info;
    this.answeredAt = TimerMgr.time;
    // The table has a 29th of February for every year.
    const lastDay = new Date(new Date(TimerMgr.time).getFullYear(), info.nowMonth, 0).getDate();
    const rows = SignSettingLO.getMulti(['month'], [info.nowMonth]).filter(({ day }) => day <= lastDay);
    this.days = rows.map((row) => new SignDayVo(row, info));
    this.announce();
  }

  onNormalSign(day: number): void {
    this.change((info) => {
      info.signDays = { ...info.signDays, [day]: true };
      info.signTimes = this.signTimes + 1;
    });
  }

  onSignAgain(day: number): void {
    this.change((info) => {
      info.againSignMap = { ...info.againSignMap, [day]: true };
    });
  }

  onCounterSign(day: number): void {
    if (this.info) this.info.countersignTimes = (this.info.countersignTimes ?? 0) + 1;
    this.onNormalSign(day);
  }

  onDaysReward(days: number): void {
    this.change((info) => {
      info.daysRewardSet = [...(info.daysRewardSet ?? []), days];
    });
  }

  private fetch(): void {
    SignNetCmd.ins.getInfo();
  }

  private change(write: (info: SignInfo) => void): void {
    if (this.info) write(this.info);
    this.announce();
  }

  private announce(): void {
    const isWaiting = this.days.some((day) => day.isFree || day.checkCanGetDaysReward());
    RedPointMgr.ins.updateRedPoint(RedPointId.SIGN_RED, isWaiting);
    this.updateModel(SignMsg.SIGN_UPDATE);
  }
}
