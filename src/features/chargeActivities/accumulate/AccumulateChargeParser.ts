import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { areActivitiesOff } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import type { GiftCharge } from '#features/gifts/records';
import { showBought } from '#features/gifts/showBought';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { AccumulateChargeConfigLO } from '#tables/chargeActivities/AccumulateChargeConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { AccumulatingParser } from '../AccumulatingParser';
import type { AccumulatedContent, Drawn } from '../records';

export type ChargeTier = TableRow<typeof AccumulateChargeConfigLO>;

/** Tiers that are drawn once when the charges reach them, and perhaps a free reward for every day. */
export class AccumulateChargeParser extends AccumulatingParser<AccumulatedContent> {
  get accumulateRewLos(): readonly ChargeTier[] {
    return AccumulateChargeConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  /** The tiers without the daily one: those to be drawn first, those drawn last. */
  get accumlateNotFRewSortLos(): ChargeTier[] {
    const placeOf = ({ id }: ChargeTier) => (this.checkDraw(id) ? 2 : Number(!this.isCanDraw(id)));
    return this.accumulateRewLos.filter(({ needMoney }) => needMoney !== 0).sort((a, b) => placeOf(a) - placeOf(b));
  }

  get dailyReward(): ChargeTier | undefined {
    const [first] = this.accumulateRewLos;
    return first?.needMoney === 0 ? first : undefined;
  }

  get dailyRewardDrawState(): boolean {
    return !!this.dailyReward && this.checkDraw(this.dailyReward.id);
  }

  isDrawAll(): boolean {
    return !this.dailyReward && this.accumulateRewLos.every(({ id }) => this.checkDraw(id));
  }

  override isOpen(): boolean {
    return super.isOpen() && !this.isDrawAll();
  }

  /** With `showTips` a tier that is not reached leads to the gifts. */
  override isCanDraw(tierId: Id, showTips = false): boolean {
    const tier = AccumulateChargeConfigLO.get(tierId);
    if (!tier || this.checkDraw(tierId)) return false;
    const isReached = this.accumulateNum >= tier.needMoney;
    if (!isReached && showTips && !areActivitiesOff()) MainUIMgr.ins.openFun(UiId.PERIOD_GIFT);
    return isReached;
  }

  drawDailyReward(): void {
    const daily = this.dailyReward;
    if (daily) ActivityNetCmd.ins.drawItemReward(this.activityId, daily.id, daily.id);
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.accumulateRewLos.some(({ id }) => this.isCanDraw(id)));
  }

  /** Without a tier, all that were reached have been drawn. */
  override updateAcitivityDraw({ rewardResults }: Drawn, [tierId]: [Id?]): void {
    const asked = tierId === undefined ? this.accumulateRewLos.map(({ id }) => id) : [tierId];
    this.markDrawn(...asked.filter((id) => this.isCanDraw(id)));
    if (BattleRoomMgr.ins.isFighting) RewardListScene.openTipsNow(rewardResults, { layer: WindowMgr.frontLayer });
    else showBought(rewardResults);
  }

  override updateActivityBuyChargeGood({ businessConfigIds, rewardResult }: GiftCharge): void {
    this.markDrawn(businessConfigIds);
    showBought(rewardResult);
  }

  override zeroUpdate(): void {
    const dailyId = this.dailyReward?.id;
    this.content.draws = (this.content.draws ?? []).filter((id) => Number(id) !== dailyId);
    this.upDateRed();
  }
}
