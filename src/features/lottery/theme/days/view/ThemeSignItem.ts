import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import type { DaySignGiftParser, DaySignRow } from '#features/sign/days/DaySignGiftParser';
import { DayCard } from '#features/sign/view/DayCard';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { nextMidnight } from '#framework/time/midnights';
import { ClaimState } from '#model/claim/ClaimState';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { countdown, image } from '#ui/layout/pieces';

const CAPTIONS: Partial<Record<ClaimState, string>> = {
  [ClaimState.CLAIMABLE]: '领取',
  [ClaimState.CLAIMED]: '已领取',
};

const ThemeSignItemH = bind(DayCard, {
  timeTF: countdown('$1后可领', {
    x: 0,
    wbottom: 18,
    w: 176,
    size: TypeSize.small,
    color: Look.cinnabar,
    format: DateUtil.chineseCountDown3,
  }),
  checkImg: image('seal_今', { wleft: 12, wtop: 12, w: 40, h: 40 }),
});

/** One day of a theme's sign-in. Today is marked, and tomorrow counts down. */
@component('ThemeSignItem')
export class ThemeSignItem extends ThemeSignItemH {
  private isClaimed = false;

  override onShow(): void {
    super.onShow();
    this.addClick(this.nameTF, () => this.isClaimed && App.tips.toast('已签到'));
  }

  setData(row: DaySignRow, parser: DaySignGiftParser): void {
    const state = parser.checkState(row);
    const reward = row.rewards?.item1st;
    const daysAhead = row.loginDay - parser.loginDay;
    this.isClaimed = state === ClaimState.CLAIMED;
    this.show({
      day: row.loginDay,
      rewards: reward ? [reward] : [],
      name: CAPTIONS[state] ?? reward?.parser?.getName(),
      state,
      onClaim: () => parser.isOpen() && ActivityNetCmd.ins.drawItemReward(row.activityId),
    });
    this.checkImg.visible = daysAhead === 0;
    this.nameTF.visible = daysAhead !== 1;
    this.nameTF.node.isTouchPaused = !this.isClaimed;
    this.timeTF.set(daysAhead === 1 ? nextMidnight() : null);
  }
}
