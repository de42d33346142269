import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import type { DrawStage } from '#features/activity/HeldDraw';
import { watchActivities } from '#features/activity/watchActivities';
import { ChargeTabType } from '#features/recharge/ChargeTabType';
import { ChargeWin } from '#features/recharge/view/ChargeWin';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { hasId } from '#framework/tally';
import { nextMidnight } from '#framework/time/midnights';
import { UiId } from '#framework/UiId';
import type { Claimable } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { followOwned } from '#model/followOwned';
import { LuckLotteryParser } from '../LuckLotteryParser';
import type { SuperWheelDraw } from '../records';
import { ringOf, TURN } from './ring';
import { SuperWheelItem } from './SuperWheelItem';
import { SuperWheelWinH } from './SuperWheelWin.h';

const ROUNDS = 5;
const TURN_MS = 5000;
/** The pause between the wheel's stop and the rewards. */
const HIGHLIGHT_MS = 1000;

/** The super wheel. It always stops where it began; the slots that were hit light up. */
@component('SuperWheelWin')
export class SuperWheelWin extends SuperWheelWinH implements DrawStage<SuperWheelDraw> {
  private slots: SuperWheelItem[] = [];
  private parser: LuckLotteryParser | undefined;

  override onInit(): void {
    this.slots = ringOf(this.wheelBox, SuperWheelItem, { count: 10, radius: 172 });
  }

  override regView(): void {
    watchActivities(this, this.updateWin);
    followOwned(this, this.setLotteryBtnState);
  }

  override onShow(): void {
    this.addClick(this.oneLotteryBox, () => this.parser?.lottery(1));
    this.addClick(this.tenLotteryBox, () => this.parser?.lottery(10));
    this.addClick(this.buyBtn, () => this.parser?.isOpen() && ChargeWin.openUI(ChargeTabType.WHEEL));
    this.addClick(this.maskBox, () => App.tips.toast('抽奖中，请稍后'));
    this.parser = ActivityModule.ins.getActivityByUiId(UiId.SUPER_WHEEL, LuckLotteryParser);
    this.parser?.draw.enter(this);
    this.parser?.draw.useSwitch(this.skipBox);
    this.setWheelBox();
    this.stopWheel();
    this.updateWin();
  }

  override onHide(): void {
    App.Tween.clearAll(this.wheelBox);
    this.parser?.draw.leave();
    this.parser = undefined;
  }

  playDraw({ addition }: SuperWheelDraw): void {
    this.showTurning(true);
    App.Tween.to(this.wheelBox, { angle: -TURN * ROUNDS }, TURN_MS, 'quadInOut', () => {
      for (const slot of this.slots) slot.showHit(slot.baseId !== undefined && hasId(addition, slot.baseId));
      this.timer.once(HIGHLIGHT_MS, this, this.showResult);
    });
  }

  onDrawShown(): void {
    this.stopWheel();
  }

  private showResult(): void {
    this.parser?.draw.reveal();
  }

  private stopWheel(): void {
    App.Tween.clearAll(this.wheelBox);
    this.timer.clear(this, this.showResult);
    this.wheelBox.angle = 0;
    this.showTurning(false);
    for (const slot of this.slots) slot.clearHit();
  }

  /** While the wheel turns, nothing can be tapped, and a guide finds no way out to point at. */
  private showTurning(isTurning: boolean): void {
    this.maskBox.visible = isTurning;
    this.headView.closeBtn.visible = !isTurning;
  }

  private updateWin(): void {
    const { parser } = this;
    if (!parser?.isOpen()) {
      this.closeSelf();
      return;
    }
    this.banner.show({
      title: '玉转乾坤',
      slogan: '每日免费，转出绝世功法',
      color: 'green',
      emblem: 'emerald',
      bestReward: parser.getLotteryRewardLos()[0]?.rewards,
      endTime: parser.endTime,
      onEnd: () => this.closeSelf(),
    });
    this.setAccRewardBox(parser);
    this.setLotteryBtnState();
  }

  private setWheelBox(): void {
    const prizes = this.parser?.getLotteryRewardLos() ?? [];
    for (const [index, slot] of this.slots.entries()) slot.setData(prizes[index]);
    if (this.parser && prizes.length < this.slots.length) {
      App.log.log(`活动${this.parser.activityId}转盘奖励配置第${prizes.length + 1}张表不存在`);
    }
  }

  private setAccRewardBox(parser: LuckLotteryParser): void {
    this.accTF.text = `累计次数：${parser.lotteryNum}`;
    const milestones = parser.getTimesRewardLos().map((each) => {
      const state = parser.getState(each);
      const prize: Claimable = {
        reward: each.rewards ?? '',
        state,
        onClaim: () => ActivityNetCmd.ins.drawItemReward(parser.activityId),
        onPreview: () => App.tips.toast(state === ClaimState.CLAIMED ? '已经领取' : '没有完成'),
      };
      return { threshold: each.times, prize };
    });
    this.accBar.show(parser.lotteryNum, milestones);
  }

  private setLotteryBtnState(): void {
    const { parser } = this;
    if (!parser?.isOpen()) return;
    const isFree = parser.isCanFreeLottery();
    this.freeTF.visible = isFree;
    this.oneCostView.visible = !isFree;
    this.oneFreeTimeTF.set(isFree ? null : nextMidnight(), () => this.setLotteryBtnState());
    this.dayRemainTF.text = `今日剩余${Math.max(0, parser.remainLotteryTimes)}次`;
    const cost = parser.baseLo?.lotteryCost;
    this.oneRed.visible = isFree || !!cost?.isEnough();
    if (!cost?.parser) return;
    this.oneCostView.setCost(cost);
    this.tenCostView.setTimes(cost, 10);
    this.curImg.skin = cost.parser.getShowImg(40, 40);
    this.curNumTF.text = StringUtil.num2Wan(cost.parser.getTotalNum());
  }
}
