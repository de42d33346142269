import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { claimStateOf } from '#model/claim/ClaimState';
import type { Milestone } from '#model/claim/MilestoneMarker';
import { followOwned } from '#model/followOwned';
import type { TableRow } from '#tables/core/TableRow';
import { SignDaysRewardSettingLO } from '#tables/sign/SignDaysRewardSettingLO';
import { SignModule } from '../SignModule';
import { SignMsg } from '../SignMsg';
import { SignViewH } from './SignView.h';

type ChestRow = TableRow<typeof SignDaysRewardSettingLO>;

const CHESTS = ['img_bx_baoxiang03', 'img_bx_baoxiang03', 'img_bx_baoxiang03', 'img_bx_baoxiang05'];
const DAYS_IN_A_ROW = 5;

const canPayMissedDay = () => SignModule.ins.getCounterSignCost()?.isEnough();

/** The calendar of the month, under the chests for its signed days. */
@component('SignView')
export class SignView extends SignViewH {
  private couldPay: boolean | undefined;

  override onInit(): void {
    this.banner.timeTF.format = DateUtil.chineseCountDown2;
    this.addClick(this.previewBox, this.closePreview);
  }

  override regView(): void {
    this.regViewFun(SignModule.ins, SignMsg.SIGN_UPDATE, this.redraw);
    followOwned(this, this.onOwnedChange);
  }

  onSelectShow(): void {
    this.closePreview();
    this.redraw();
    this.dayList.scrollTo(Math.max(0, SignModule.ins.currentDay - 1 - 2 * DAYS_IN_A_ROW));
  }

  private redraw(): void {
    const sign = SignModule.ins;
    const chests = SignDaysRewardSettingLO.getAll().slice(0, CHESTS.length);
    this.banner.show({
      title: '每日签到',
      slogan: '当日充值，可再领一份',
      color: 'green',
      emblem: 'brush-ink',
      bestReward: chests.at(-1)?.rewards?.item1st,
      endTime: TimerMgr.time + sign.getMonthReminTime(),
    });
    this.timesPlate.show(sign.signTimes, '累计签到');
    this.chestBar.show(
      sign.signTimes,
      chests.map((row, place) => this.milestoneOf(row, place)),
    );
    this.couldPay = canPayMissedDay();
    this.dayList.array = sign.getMonthList();
  }

  private onOwnedChange(): void {
    if (this.couldPay !== canPayMissedDay()) this.redraw();
  }

  private milestoneOf(row: ChestRow, place: number): Milestone {
    const day = SignModule.ins.getDayData(row.id);
    return {
      threshold: row.id,
      prize: {
        reward: CHESTS[place] ?? '',
        state: claimStateOf(!!day?.checkCanGetDaysReward(), !!day?.checkIsGetDaysReward()),
        onClaim: () => day?.drawDaysReward(),
        onPreview: () => this.openPreview(row, place),
      },
    };
  }

  /** Opens the preview of a chest below it, as far as the view's edges allow. */
  private openPreview({ id, rewards }: ChestRow, place: number): void {
    const { chestBar, previewTips } = this;
    const chestX = chestBar.x + ((place + 0.5) / CHESTS.length - 0.5) * chestBar.w;
    const room = (this.w - previewTips.w) / 2;
    previewTips.pos(clamp(chestX, -room, room), this.chestBox.y - (chestBar.h + previewTips.h) / 2);
    this.previewTF.text = `累计签到${id}天`;
    this.previewRow.array = rewards?.list ?? [];
    this.previewBox.visible = true;
  }

  private closePreview(): void {
    this.previewBox.visible = false;
  }
}
