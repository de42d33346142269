import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { HeldDraw } from '#features/activity/HeldDraw';
import { App } from '#framework/App';
import { hasId, withIds } from '#framework/tally';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { TableRow } from '#tables/core/TableRow';
import { LuckLotteryBaseConfigLO } from '#tables/smallEvents/LuckLotteryBaseConfigLO';
import { LuckLotteryRewardConfigLO } from '#tables/smallEvents/LuckLotteryRewardConfigLO';
import { LuckLotteryTimeRewardConfigLO } from '#tables/smallEvents/LuckLotteryTimeRewardConfigLO';
import type { OpenedBoxes, SuperWheelContent, SuperWheelDraw } from './records';

type Box = TableRow<typeof LuckLotteryTimeRewardConfigLO>;

/** The super wheel: one or ten draws at a time, and boxes for the number of draws. */
export class LuckLotteryParser extends BaseActivityParser<SuperWheelContent> {
  readonly draw = new HeldDraw<SuperWheelDraw>('SUPER_WHEEL_12138');

  get baseLo() {
    return LuckLotteryBaseConfigLO.get(this.activityId);
  }

  get freeNum(): number {
    return this.content.freeNum ?? 0;
  }

  get lotteryNum(): number {
    return this.content.lotteryNum ?? 0;
  }

  /** The draws that are left today. It can be below 0. */
  get remainLotteryTimes(): number {
    return (this.baseLo?.lotteryTimes ?? 0) - this.drawnToday - this.freeNum;
  }

  /** The record only counts all draws, so the first one of a day notes how many there were before. */
  private get drawnToday(): number {
    const before = Number(ClientDataModule.ins.getDayValue(this.beforeKey) ?? this.lotteryNum);
    // More than there are now: a new run has begun since.
    return before > this.lotteryNum ? this.lotteryNum : this.lotteryNum - before;
  }

  private get beforeKey(): string {
    return `SUPER_WHEEL_BEFORE_${this.activityId}`;
  }

  isCanFreeLottery(): boolean {
    return this.freeNum > 0;
  }

  /** The big prizes first. */
  getLotteryRewardLos() {
    const slots = LuckLotteryRewardConfigLO.getMulti(['activityId'], [this.activityId]);
    return [...slots].sort((a, b) => Number(b.big) - Number(a.big));
  }

  getTimesRewardLos(): readonly Box[] {
    return LuckLotteryTimeRewardConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  getState({ id, times }: Box): ClaimState {
    return claimStateOf(this.lotteryNum >= times, hasId(this.content.drawSet, id));
  }

  /** Draws, or says why not. Whether ten still fit into the day is for the server to say. */
  lottery(count: 1 | 10): void {
    if (this.draw.isPlaying) return;
    const isFree = count === 1 && this.isCanFreeLottery();
    if (!this.isOpen()) App.tips.toast('活动结束');
    else if (this.remainLotteryTimes === 0) App.tips.toast('今日剩余抽奖次数不足');
    else if (isFree || this.baseLo?.lotteryCost?.isEnough(true, count)) {
      const { ins } = ClientDataModule;
      if (!ins.checkDay(this.beforeKey)) ins.setDayValue(this.beforeKey, this.lotteryNum);
      ActivityNetCmd.ins.buyGoods(this.activityId, null, count, `${isFree}`, count, isFree);
    }
  }

  override upDateRed(): boolean {
    const canDraw = this.isCanFreeLottery() || !!this.baseLo?.lotteryCost?.isEnough();
    return this.setRed(canDraw || this.getTimesRewardLos().some((box) => this.getState(box) === ClaimState.CLAIMABLE));
  }

  override updateActivityBuyGoods(result: SuperWheelDraw, [count, isFree]: [number, boolean]): void {
    if (isFree) this.content.freeNum = this.freeNum - 1;
    this.content.lotteryNum = this.lotteryNum + count;
    this.upDateRed();
    if (result) this.draw.receive(result);
  }

  override updateAcitivityDraw({ rewardResults, additional }: OpenedBoxes): void {
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    this.content.drawSet = withIds(this.content.drawSet, ...(additional ?? []));
    this.upDateRed();
  }

  override updateItemChange(): void {
    this.upDateRed();
  }

  override zeroUpdate(): void {
    this.content.freeNum = this.baseLo?.freeTimes ?? 0;
    this.upDateRed();
  }
}
