import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import type { Claimable } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { followOwned } from '#model/followOwned';
import { TigerMachineParser } from '../TigerMachineParser';
import { TigerMachineWinH } from './TigerMachineWin.h';

const machine = () => ActivityModule.ins.getActivityByUiId(UiId.TIGER_MACHINE, TigerMachineParser);

/** The slot machine. Its reels show what there is to win, and stand still. */
@component('TigerMachineWin')
export class TigerMachineWin extends TigerMachineWinH {
  override onInit(): void {
    this.banner.timeTF.format = DateUtil.chineseCountDown2;
  }

  override regView(): void {
    watchActivities(this, this.updateWin);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityLottery, this.onDrawn);
    followOwned(this, this.updateBtn);
  }

  override onShow(): void {
    this.addClick(this.lotteryBtn, () => machine()?.lottery());
    this.updateSlotContentBox();
    this.onDrawn();
  }

  private onDrawn(): void {
    this.updateWin();
    this.scrollToReached();
  }

  private updateWin(): void {
    const parser = machine();
    if (!parser?.isOpen()) {
      App.tips.toast('活动已结束');
      this.unRegView();
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    this.banner.show({
      title: '天机百宝',
      slogan: '机关一动，必有所得',
      color: 'purple',
      emblem: 'lever',
      bestReward: parser.getShowRewards()[0]?.rewards?.item1st,
      endTime: parser.endTime,
      onEnd: () => this.closeSelf(),
    });
    this.updateBtn();
    this.updateAchBox(parser);
  }

  private updateBtn(): void {
    const parser = machine();
    if (!parser) return;
    this.freeTF.visible = this.freeRed.visible = parser.isFreeLottery();
    this.cost.visible = !this.freeTF.visible;
    this.cost.setData(parser);
  }

  private updateAchBox(parser: TigerMachineParser): void {
    const { totalTimes, activityId } = parser;
    const milestones = parser.getAchLos().map((each) => {
      const state = parser.getAchState(each);
      const prize: Claimable = {
        reward: each.rewards?.item1st ?? '',
        state,
        onClaim: () => ActivityNetCmd.ins.drawItemReward(activityId, each.id, each.id),
        onPreview: () => App.tips.toast(state === ClaimState.CLAIMED ? '已领取' : '未达成条件'),
      };
      return { threshold: each.times, prize };
    });
    this.achPlate.show(totalTimes, '累计次数');
    this.achBar.show(totalTimes, milestones);
  }

  private scrollToReached(): void {
    const { totalTimes = 0 } = machine() ?? {};
    const goals = machine()?.getAchLos() ?? [];
    const reached = goals.filter(({ times }) => times <= totalTimes).length;
    this.achPanel.scrollToPercentHorizontal(Math.max(0, reached - 1) / Math.max(1, goals.length - 1));
  }

  private updateSlotContentBox(): void {
    const symbols = machine()?.getShowRewards() ?? [];
    for (const reel of [this.firstReel, this.secondReel, this.thirdReel]) {
      reel.show(symbols, (item, symbol) => item.setData(symbol));
    }
    for (const panel of [this.firstPanel, this.secondPanel, this.thirdPanel]) panel.scrollToBottom();
  }
}
