import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { areActivitiesOff } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { ActivityState } from '#features/activity/ActivityState';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { dayStartOf, daysSince, nextMidnight } from '#framework/time/midnights';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { SystemModule } from '#model/system/SystemModule';
import type { TableRow } from '#tables/core/TableRow';
import { ChargeDayGiftBaseConfigLO } from '#tables/gifts/ChargeDayGiftBaseConfigLO';
import { ChargeDayGiftConfigLO } from '#tables/gifts/ChargeDayGiftConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import type { ChargeDayContent, GiftCharge, GiftDrawn } from '../records';
import { showBought } from '../showBought';

export type DayPack = TableRow<typeof ChargeDayGiftBaseConfigLO>;
export type PackDay = TableRow<typeof ChargeDayGiftConfigLO>;

/** Packs that are bought once and pay day by day: those of the first charge, or those of a sale. */
export class FirstGiftParser extends BaseActivityParser<ChargeDayContent> {
  get baseLos(): readonly DayPack[] {
    return ChargeDayGiftBaseConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  get zeroTime(): number {
    return Math.min(nextMidnight(), this.endTime);
  }

  giftLos(packId: Id): readonly PackDay[] {
    return ChargeDayGiftConfigLO.getMulti(['baseId'], [Number(packId)]);
  }

  activityDay(): number {
    return daysSince(this.startTime, SystemModule.ins.answerTime) + 1;
  }

  /** 0 for a pack that is not bought. */
  purchasedDay(packId: Id): number {
    const midnight = this.content.buyZeroTimes?.[packId];
    return midnight ? daysSince(midnight, SystemModule.ins.answerTime) + 1 : 0;
  }

  isBuy(): boolean {
    return !!this.content.buys?.length;
  }

  isPurchase(packId: Id): boolean {
    return hasId(this.content.buys, packId);
  }

  isPurchaseAll(): boolean {
    return this.baseLos.every(({ id }) => this.isPurchase(id));
  }

  /** Whether the player can buy this pack of a sale now. */
  checkIsCanPurchase(packId: Id): boolean {
    const isSale = ChargeDayGiftBaseConfigLO.get(packId)?.activityDay === false;
    return isSale && !this.isPurchase(packId) && TimerMgr.time < this.rewardTime;
  }

  isDrawState({ id, baseId, drawDay }: PackDay): ClaimState {
    if (!this.isPurchase(baseId)) return ClaimState.UNREACHED;
    const today = this.isFirstCharge ? this.activityDay() : this.purchasedDay(baseId);
    return claimStateOf(today >= drawDay, hasId(this.content.giftIds, id));
  }

  /** Whether all days of the pack are claimed. */
  isDraw(packId: Id): boolean {
    return this.giftLos(packId).every((day) => this.isDrawState(day) === ClaimState.CLAIMED);
  }

  isDrawAll(): boolean {
    return this.baseLos.every(({ id }) => this.isDraw(id));
  }

  isRedPoint(packId: Id): boolean {
    return this.dueDays(packId).length > 0;
  }

  isTotalRedPoint(): boolean {
    return this.baseLos.some(({ id }) => this.isRedPoint(id));
  }

  defaultBaseLo(): DayPack | undefined {
    const packs = this.baseLos;
    return (
      packs.find(({ id }) => this.isRedPoint(id)) ??
      packs.find(({ id }) => !this.isPurchase(id)) ??
      packs.find(({ id }) => !this.isDraw(id)) ??
      packs[0]
    );
  }

  /** Open until all is claimed or the server stops it; a sale whose time is over only for those who have bought. */
  override isOpen(): boolean {
    const isOn = this.state === ActivityState.START || this.state === ActivityState.REWARD;
    if (!isOn || areActivitiesOff() || this.isDrawAll()) return false;
    if (this.isFirstCharge || TimerMgr.time < this.rewardTime) return true;
    return this.baseLos.some(({ id }) => this.isPurchase(id) && !this.isDraw(id));
  }

  isActivityOpen(): boolean {
    return this.isRunning();
  }

  /** What the one button of a pack does. */
  buyOrClaim({ id, chargeId }: DayPack): void {
    if (!this.isOpen()) return;
    if (this.isRedPoint(id)) this.claim(id);
    else if (!this.isPurchase(id)) ActivityNetCmd.ins.order(this.activityId, id, 1, chargeId);
  }

  /** Only for a sale: `ChargeDayGiftMgr` lights the red point of the first charge. */
  override upDateRed(): boolean {
    return !this.isFirstCharge && this.setRed(this.isTotalRedPoint());
  }

  override zeroUpdate(): void {
    this.upDateRed();
  }

  override isCanBuyChargeGood(packId: Id, showTips = false): boolean {
    const isOnSale = this.isFirstCharge || this.checkIsCanPurchase(packId);
    if (!isOnSale && showTips) App.tips.toast('活动已结束');
    return isOnSale;
  }

  override updateActivityBuyChargeGood({ businessConfigIds: packId }: GiftCharge): void {
    const { content } = this;
    if (!this.isPurchase(packId)) {
      content.buys = withIds(content.buys, packId);
      content.buyZeroTimes = { ...content.buyZeroTimes, [packId]: dayStartOf(SystemModule.ins.answerTime) };
    }
    this.claim(packId);
  }

  override updateAcitivityDraw({ rewardResults }: GiftDrawn, [packId]: [Id]): void {
    this.content.giftIds = withIds(this.content.giftIds, ...this.dueDays(packId).map(({ id }) => id));
    this.upDateRed();
    if (BattleRoomMgr.ins.isFighting) RewardListScene.openTipsNow(rewardResults, { layer: LayerType.BATTLE });
    else showBought(rewardResults);
  }

  private get isFirstCharge(): boolean {
    return !!this.baseLos[0]?.activityDay;
  }

  private dueDays(packId: Id): PackDay[] {
    return this.giftLos(packId).filter((day) => this.isDrawState(day) === ClaimState.CLAIMABLE);
  }

  private claim(packId: Id): void {
    ActivityNetCmd.ins.drawItemReward(this.activityId, packId, packId);
  }
}
