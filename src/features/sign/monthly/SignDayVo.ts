import { OrderModule } from '#features/payment/OrderModule';
import { App } from '#framework/App';
import { costMarkup } from '#model/reward/costMarkup';
import type { RewardSO } from '#model/reward/RewardSO';
import type { TableRow } from '#tables/core/TableRow';
import { SignDaysRewardSettingLO } from '#tables/sign/SignDaysRewardSettingLO';
import type { SignSettingLO } from '#tables/sign/SignSettingLO';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import type { SignInfo } from './records';
import { SignModule } from './SignModule';
import { SignNetCmd } from './SignNetCmd';
import { SignState } from './SignState';

type SignRow = TableRow<typeof SignSettingLO>;

/** One day of the calendar. Day n also answers for the chest of n signed days. */
export class SignDayVo {
  constructor(
    private readonly volo: SignRow,
    private readonly info: SignInfo,
  ) {}

  get day(): number {
    return this.volo.day;
  }

  get reward(): RewardSO | undefined {
    return this.volo.rewards?.item1st;
  }

  /** Its reward waits, and costs nothing. */
  get isFree(): boolean {
    if (this.day !== this.info.nowDay) return false;
    const state = this.getState();
    return state === SignState.CAN_SIGN || state === SignState.CAN_SIGN_AGAIN;
  }

  getState(): SignState {
    const { day, info } = this;
    const isSign = info.signDays?.[day];
    if (day > info.nowDay) return SignState.FUTURE_CANNOT_RE_SIGN;
    if (day < info.nowDay) {
      if (isSign) return SignState.CANNOT_SIGN;
      return SignModule.ins.getCounterSignCost()?.isEnough() ? SignState.CAN_RE_SIGN : SignState.CANNOT_RE_SIGN;
    }
    if (!isSign) return SignState.CAN_SIGN;
    if (OrderModule.ins.dayMoney() <= 0) return SignState.CANNOT_AGAIN;
    return info.againSignMap?.[day] ? SignState.CANNOT_SIGN : SignState.CAN_SIGN_AGAIN;
  }

  checkIsGetDaysReward(): boolean {
    return this.info.daysRewardSet?.includes(this.day) ?? false;
  }

  checkCanGetDaysReward(): boolean {
    return SignDaysRewardSettingLO.has(this.day) && !this.checkIsGetDaysReward() && this.info.signTimes >= this.day;
  }

  sign(): void {
    if (this.getState() === SignState.CAN_SIGN) SignNetCmd.ins.normalSign(this.day);
  }

  signAgain(): void {
    if (this.getState() === SignState.CAN_SIGN_AGAIN) SignNetCmd.ins.signAgain(this.day);
  }

  counterSign(): void {
    // A day that is still on its way makes the next one dearer.
    if (SignNetCmd.ins.lock.isLocked || this.getState() !== SignState.CAN_RE_SIGN) return;
    const { day } = this;
    const { nowMonth } = this.info;
    const cost = SignModule.ins.getCounterSignCost();
    NoRemindConfirmWin.openUIView(NoRemindType.SIGN, `是否消耗${costMarkup(cost)}补签第${day}天`, () => {
      // The same day of another month was not meant.
      if (SignModule.ins.info?.nowMonth !== nowMonth) App.tips.toast('上月签到已结束');
      else if (cost?.isEnough(true)) SignNetCmd.ins.countersign(day);
    });
  }

  drawDaysReward(): void {
    if (this.checkCanGetDaysReward()) SignNetCmd.ins.drawReward(this.day);
  }
}
