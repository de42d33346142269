import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityCharge } from '#features/activity/records';
import { LevelState, levelStateOf } from '#features/fund/LevelState';
import { showBought } from '#features/gifts/showBought';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { ChargeSignBaseConfigLO } from '#tables/chargeActivities/ChargeSignBaseConfigLO';
import { ChargeSignRewardConfigLO } from '#tables/chargeActivities/ChargeSignRewardConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { ChargeSignContent, ChargeSignDrawn } from './records';

export type SignDay = TableRow<typeof ChargeSignRewardConfigLO>;

/** Days with a free reward each, and paid ones for players who have bought the pack. */
export class ChargeSignParser extends BaseActivityParser<ChargeSignContent> {
  get baseConfigLo() {
    return ChargeSignBaseConfigLO.get(this.activityId);
  }

  get rewardLos(): readonly SignDay[] {
    return ChargeSignRewardConfigLO.getMulti(['baseId'], [this.activityId]);
  }

  get nowDay(): number {
    return this.elapsedDays;
  }

  get hasBuy(): boolean {
    return !!this.content.chargeStatus;
  }

  /** Open until the server stops it or all is drawn, whatever the clock says. */
  override isOpen(): boolean {
    return this.isRunning() && this.checkIsOpen();
  }

  /** Whether something is left to draw, now or later. */
  checkIsOpen(): boolean {
    return this.rewardLos.some(({ id }) => !this.checkIsGetReward(id) || !this.checkIsGetReward(id, true));
  }

  /** Whether that side has been drawn. */
  checkIsGetReward(rowId: Id, isPaid = false): boolean {
    return hasId(isPaid ? this.content.charges : this.content.frees, rowId);
  }

  /** Whether its day has come. */
  isFinish({ day }: SignDay): boolean {
    return this.nowDay >= day;
  }

  checkState(row: SignDay, isPaid = false): LevelState {
    return levelStateOf(this.isFinish(row), this.checkIsGetReward(row.id, isPaid), !isPaid || this.hasBuy);
  }

  override upDateRed(): boolean {
    const waits = (row: SignDay) => [this.checkState(row), this.checkState(row, true)].includes(LevelState.DRAWABLE);
    return this.setRed(this.isOpen() && this.rewardLos.some(waits));
  }

  override updateAcitivityDraw({ rewardResults, additional }: ChargeSignDrawn): void {
    const { content } = this;
    content.frees = withIds(content.frees, ...(additional?.frees ?? []));
    content.charges = withIds(content.charges, ...(additional?.charges ?? []));
    showBought(rewardResults);
    this.upDateRed();
  }

  override updateActivityBuyChargeGood({ rewardResult }: ActivityCharge): void {
    this.content.chargeStatus = true;
    if (rewardResult?.length) showBought(rewardResult);
    this.upDateRed();
  }

  override updateActivityOperate(rewards: RewardRecord[], rowId: Id): void {
    this.content.frees = withIds(this.content.frees, rowId);
    showBought(rewards);
    this.upDateRed();
  }

  override zeroUpdate(): void {
    this.content.activityLoginDay = (this.content.activityLoginDay ?? 0) + 1;
    this.upDateRed();
  }
}
