import { component } from '#engine/scene/ClassRegistry';
import type { DrawStage } from '#features/activity/HeldDraw';
import {
  type ChargeLotteryDraw,
  ChargeLotteryParser,
  type LotteryPrize,
} from '#features/chargeActivities/ChargeLotteryParser';
import { openActivity } from '#features/lottery/common/openActivity';
import { yuanOf } from '#features/payment/price';
import { App } from '#framework/App';
import type { EaseName } from '#framework/core/Ease';
import { hasId } from '#framework/tally';
import { ClaimState } from '#model/claim/ClaimState';
import { createView } from '#ui/layout/bind';
import { FanSlot } from '../../shared/FanSlot';
import { RichManAccumulateChargeViewH } from './RichManAccumulateChargeView.h';

/** Where the needle stands for each slot; to the left is positive. */
const STOP_ANGLES = [0, 114, 76, 38, -38, -76, -114];
const END_ANGLE = 114;
const RADIUS = 196;
/** The needle takes this long for 38 degrees: at rest, and when a prize is drawn. */
const REST_PACE_MS = 800;
const DRAW_PACE_MS = 200;
const REST_PAUSE_MS = 200;
const SWINGS_BEFORE_STOP = 3;

/** Charges earn draws: a needle swings over a fan of seven prizes, and stops on the one that is won. */
@component('RichManAccumulateChargeView')
export class RichManAccumulateChargeView extends RichManAccumulateChargeViewH implements DrawStage<ChargeLotteryDraw> {
  private slots: FanSlot[] = [];
  private parser: ChargeLotteryParser | undefined;
  /** The slot that was won last. */
  private marked = -1;

  override onInit(): void {
    this.slots = STOP_ANGLES.map((angle) => {
      const slot = createView(FanSlot);
      const radians = (angle * Math.PI) / 180;
      slot.pos(-RADIUS * Math.sin(radians), RADIUS * Math.cos(radians));
      this.slotBox.addChildLast(slot);
      return slot;
    });
  }

  override onShow(): void {
    this.addClick(this.lotteryBtnBox, () => this.parser?.lottery());
    this.addClick(this.drawBtn, () => this.parser?.drawThreshold());
  }

  /** Another tab was chosen, or the box has closed: what was being drawn is shown at once. */
  override onHide(): void {
    this.follow(undefined);
  }

  playDraw({ prizeId }: ChargeLotteryDraw): void {
    const prize = this.parser?.getShowRewardLos().find(({ id }) => hasId([prizeId], id));
    this.marked = this.placeOf(prize);
    const angle = STOP_ANGLES[this.marked];
    if (angle === undefined) this.parser?.draw.reveal();
    else this.swingFast(SWINGS_BEFORE_STOP, angle);
  }

  onDrawShown(): void {
    this.swingOn();
    this.redraw();
  }

  protected override redraw(): void {
    const parser = openActivity(this.uiId, ChargeLotteryParser);
    if (parser !== this.parser) this.follow(parser);
    if (!parser || parser.draw.isPlaying) return;
    const prizes = parser.getShowRewardLos();
    this.banner.show({
      ...this.look,
      bestReward: prizes[0]?.rewards?.item1st,
      endTime: parser.endTime,
    });
    for (const [index, slot] of this.slots.entries()) {
      const prize = prizes[index];
      const isWon = !!prize && parser.lotteryState(prize) === ClaimState.CLAIMED;
      slot.show(prize, isWon, index === this.marked);
    }
    this.grandBgImg.visible = this.marked === 0;
    this.lotteryRemainTF.text = `${parser.times}`;
    this.lotteryRedImg.visible = parser.hasLotteryTimes();
    this.accNumTF.text = `${yuanOf(parser.accumulateNum)}`;
    const missing = parser.getNextNeedMoney();
    this.accNextTF.text = missing < 0 ? '抽奖机会已全部获得' : `再充${missing}元可抽奖`;
    this.showThreshold(parser);
  }

  private showThreshold(parser: ChargeLotteryParser): void {
    const threshold = parser.getCurAccRewardLo();
    const isReached = !!threshold && parser.accDarwState(threshold) === ClaimState.CLAIMABLE;
    this.tierTF.text = threshold ? `累计充值${yuanOf(threshold.needMoney)}元奖励` : '累充奖励已全部领取';
    this.rewBox.array = threshold?.rewards?.list;
    this.drawBtn.visible = !!threshold;
    this.drawBtn.text = isReached ? '领取' : '未完成';
    this.drawBtn.gray = !isReached;
    this.drawRedImg.visible = isReached;
  }

  private follow(parser: ChargeLotteryParser | undefined): void {
    this.parser?.draw.leave();
    this.parser = parser;
    this.marked = -1;
    parser?.draw.enter(this);
    this.swingOn();
  }

  /** Swings the needle from end to end while there is something to win; then it rests on the last prize. */
  private swingOn(): void {
    App.Tween.clearAll(this.stateBox);
    const { parser } = this;
    if (!parser) return;
    if (!parser.isDrawedAllReward()) {
      this.swingTo(this.farEnd, REST_PACE_MS, 'expoInOut', () => this.swingOn(), REST_PAUSE_MS);
      return;
    }
    const angle = STOP_ANGLES[this.placeOf(parser.lastPrize)];
    if (angle !== undefined) this.stateBox.angle = angle;
  }

  private swingFast(swingsLeft: number, stopAngle: number): void {
    App.Tween.clearAll(this.stateBox);
    if (swingsLeft > 0) {
      this.swingTo(this.farEnd, DRAW_PACE_MS, 'quartOut', () => this.swingFast(swingsLeft - 1, stopAngle));
    } else {
      this.swingTo(stopAngle, DRAW_PACE_MS, 'quartOut', () => this.parser?.draw.reveal());
    }
  }

  private swingTo(angle: number, paceMs: number, ease: EaseName, onEnd: () => void, delayMs = 0): void {
    App.Tween.to(this.stateBox, { angle }, (Math.abs(angle) / 38) * paceMs, ease, onEnd, delayMs);
  }

  private get farEnd(): number {
    return this.stateBox.angle >= 0 ? -END_ANGLE : END_ANGLE;
  }

  /** The slot of a prize; the first one, if several have prizes of that kind. */
  private placeOf(prize: LotteryPrize | undefined): number {
    const won = prize?.rewards?.item1st;
    const prizes = this.parser?.getShowRewardLos() ?? [];
    return prizes.findIndex(({ rewards }) => {
      const reward = rewards?.item1st;
      return !!won && reward?.type === won.type && reward.code === won.code;
    });
  }
}
