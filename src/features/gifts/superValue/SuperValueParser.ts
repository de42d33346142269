import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { DateUtil } from '#framework/time/DateUtil';
import { dayStartOf, nextMidnight } from '#framework/time/midnights';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { TableRow } from '#tables/core/TableRow';
import { SuperValueBaseConfigLO } from '#tables/gifts/SuperValueBaseConfigLO';
import { SuperValueBigRewardConfigLO } from '#tables/gifts/SuperValueBigRewardConfigLO';
import type { GiftCharge, GiftDrawn, SuperValueContent } from '../records';
import { SuperValueGiftType } from './SuperValueGiftType';

export type SuperValueGift = TableRow<typeof SuperValueBaseConfigLO>;

/** A gift and those that it bundles. */
const coveredBy = (giftId: Id): Id[] => [giftId, ...(SuperValueBaseConfigLO.get(giftId)?.preferentialIds ?? [])];

/** Gifts that can be had once a day: a free one, some for money, and the bundle of those. */
export class SuperValueParser extends BaseActivityParser<SuperValueContent> {
  get freeLo(): SuperValueGift | undefined {
    return this.giftsOf(SuperValueGiftType.FREE)[0];
  }

  get specialLo(): SuperValueGift | undefined {
    return this.giftsOf(SuperValueGiftType.SPECIAL)[0];
  }

  get commonLos(): readonly SuperValueGift[] {
    return this.giftsOf(SuperValueGiftType.COMMON);
  }

  get extraLo() {
    return SuperValueBigRewardConfigLO.get(this.activityId);
  }

  /** Whether every gift of the bundle has been bought today. */
  override get isChargedALL(): boolean {
    return this.specialLo?.preferentialIds?.every((id) => hasId(this.content.dailyGifts, id)) ?? false;
  }

  get totalDays(): number {
    return Math.ceil((this.endTime - this.startTime) / DateUtil.ONE_DAY);
  }

  /** Days that are left, today among them. */
  get residueDays(): number {
    return Math.ceil((this.endTime - dayStartOf()) / DateUtil.ONE_DAY);
  }

  get zeroTime(): number {
    return Math.min(nextMidnight(), this.endTime);
  }

  /** Whether it can still be had today. The bundle can't, once one of its gifts is bought. */
  checkPurchase(giftId: Id): boolean {
    return !coveredBy(giftId).some((id) => hasId(this.content.dailyGifts, id));
  }

  override isCanDraw(giftId: Id): boolean {
    return this.checkPurchase(giftId);
  }

  override isCanBuyChargeGood(giftId: Id): boolean {
    return this.checkPurchase(giftId);
  }

  override upDateRed(): boolean {
    const { freeLo } = this;
    return this.setRed(this.isOpen() && !!freeLo && this.checkPurchase(freeLo.id));
  }

  override updateActivityBuyChargeGood({ businessConfigIds, rewardResult }: GiftCharge): void {
    this.receive(businessConfigIds, rewardResult);
  }

  override updateAcitivityDraw({ rewardResults }: GiftDrawn, [giftId]: [Id]): void {
    this.receive(giftId, rewardResults);
  }

  override zeroUpdate(): void {
    const { content } = this;
    content.dailyGifts = [];
    if (content.dailyReset) content.dailyReset += DateUtil.ONE_DAY;
    this.upDateRed();
  }

  private giftsOf(type: SuperValueGiftType): readonly SuperValueGift[] {
    return SuperValueBaseConfigLO.getMulti(['activityId', 'type'], [this.activityId, type]);
  }

  private receive(giftId: Id, rewards: RewardRecord[] | undefined): void {
    this.content.dailyGifts = withIds(this.content.dailyGifts, ...coveredBy(giftId));
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS, { forceShow: true });
    this.upDateRed();
  }
}
