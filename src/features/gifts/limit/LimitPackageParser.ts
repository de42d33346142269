import type { ActivityRecord } from '#features/activity/records';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { ClaimState, claimableFirst, claimStateOf } from '#model/claim/ClaimState';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { TableRow } from '#tables/core/TableRow';
import { LimitPackageAchievementConfigLO } from '#tables/gifts/LimitPackageAchievementConfigLO';
import { LimitPackageActivityConfigLO } from '#tables/gifts/LimitPackageActivityConfigLO';
import { LimitPackageConfigLO } from '#tables/gifts/LimitPackageConfigLO';
import type { GiftDrawn, LimitPackageContent } from '../records';
import { showBought } from '../showBought';
import { type LimitedGift, LimitedParser } from './LimitedParser';

export type Achievement = TableRow<typeof LimitPackageAchievementConfigLO>;

/** Packages of the recharge window, and the rewards for what has been charged. */
export class LimitPackageParser extends LimitedParser<LimitPackageContent> {
  /** What was charged. Between two records it only grows. */
  chargeNum = 0;

  override init(record: ActivityRecord<LimitPackageContent>): void {
    super.init(record);
    this.chargeNum = this.content.chargeNum ?? 0;
  }

  get chargeTarget(): number | undefined {
    return this.getAchActivityLo()?.chargeAmount;
  }

  get isMax(): boolean {
    return this.chargeNum >= (this.getAchLos().at(-1)?.chargeNum ?? Infinity);
  }

  override newServiceGiftLos(): readonly LimitedGift[] {
    return LimitPackageConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  /** Gifts of the same price are sorted by their ids. */
  override newServiceGiftLosSort(): LimitedGift[] {
    const byId = (a: LimitedGift, b: LimitedGift) => a.id - b.id;
    return this.sorted([...this.newServiceGiftLos()].sort(byId));
  }

  override newServiceGiftLo(giftId: Id): LimitedGift | undefined {
    return LimitPackageConfigLO.get(giftId);
  }

  getAchActivityLo() {
    return LimitPackageActivityConfigLO.get(this.activityId);
  }

  getAchLos(): readonly Achievement[] {
    return LimitPackageAchievementConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  getAchLosSort(): { lo: Achievement; state: ClaimState }[] {
    return this.getAchLos()
      .map((lo) => ({ lo, state: this.achState(lo) }))
      .sort(claimableFirst);
  }

  achState({ id, chargeNum }: Achievement): ClaimState {
    return claimStateOf(this.chargeNum >= chargeNum, hasId(this.content.info?.drawIds, id));
  }

  getCurTargetLo(): Achievement | undefined {
    return this.getAchLos().find(({ chargeNum }) => chargeNum > this.chargeNum);
  }

  /** Also sets the red point of the achievements. Where that is the activity's own, either reason lights it. */
  override upDateRed(): boolean {
    const hasFree = super.upDateRed();
    const isShared = this.redId === RedPointId.LIMIT_PACKAGE;
    // Packages of another tab have no achievements, and leave that red point alone.
    if (isShared || this.getAchLos().length > 0) {
      RedPointMgr.ins.updateRedPoint(RedPointId.LIMIT_PACKAGE, (isShared && hasFree) || this.hasAchievement());
    }
    return hasFree;
  }

  override updateActivityGlobalInfoChange(charged: number | null): void {
    this.chargeNum = Math.max(this.chargeNum, charged ?? 0);
    this.upDateRed();
  }

  override updateAcitivityDraw({ rewardResults }: GiftDrawn, [id]: [Id]): void {
    const { info } = this.content;
    this.content.info = { ...info, drawIds: withIds(info?.drawIds, id) };
    showBought(rewardResults);
    this.upDateRed();
  }

  private hasAchievement(): boolean {
    const isWaiting = (row: Achievement) => this.achState(row) === ClaimState.CLAIMABLE;
    return ConditionMgr.checkConditionByUiId(UiId.LIMIT_PACKAGE) && this.getAchLos().some(isWaiting);
  }
}
