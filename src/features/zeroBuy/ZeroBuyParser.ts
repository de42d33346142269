import { ActivityModule, areActivitiesOff } from '#features/activity/ActivityModule';
import { ActivityState } from '#features/activity/ActivityState';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { daysSince } from '#framework/time/midnights';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { TableRow } from '#tables/core/TableRow';
import { ZeroBuyConfigLO } from '#tables/smallEvents/ZeroBuyConfigLO';
import { ZeroBuyRewardConfigLO } from '#tables/smallEvents/ZeroBuyRewardConfigLO';
import type { ZeroBuyContent } from './records';

export type ZeroBuyDay = TableRow<typeof ZeroBuyRewardConfigLO>;

/** An offer that is bought once and pays back day by day. */
export class ZeroBuyParser extends BaseActivityParser<ZeroBuyContent> {
  /** The open offer; the last, if there are several. */
  static current(): ZeroBuyParser | undefined {
    return ActivityModule.ins
      .getActivitiesByClientType(UiId.ZERO_BUY)
      .filter((parser) => parser instanceof ZeroBuyParser)
      .filter((parser) => parser.isOpen())
      .at(-1);
  }

  get offer() {
    return ZeroBuyConfigLO.getMultiOne(['activityId'], [this.activityId]);
  }

  get days(): readonly ZeroBuyDay[] {
    const { offer } = this;
    return offer ? ZeroBuyRewardConfigLO.getMulti(['configId'], [offer.id]) : [];
  }

  /** The sale's end; for a buyer as long as the time for claims, and after that the activity's end. */
  get countdownEnd(): number {
    const { buyTime } = this.content;
    if (!buyTime) return this.rewardTime;
    const ownEnd = buyTime + this.endTime - this.rewardTime;
    return ownEnd > TimerMgr.time ? ownEnd : this.endTime;
  }

  isBuy(): boolean {
    return !!this.content.buyTime;
  }

  /** 1 on the day of the purchase, -1 before it. */
  buyDay(): number {
    const { buyTime } = this.content;
    return buyTime ? daysSince(buyTime) + 1 : -1;
  }

  getState({ id, days }: ZeroBuyDay): ClaimState {
    return this.isBuy() ? claimStateOf(this.buyDay() >= days, hasId(this.content.drawIds, id)) : ClaimState.LOCKED;
  }

  /** After the sale it is open only to a buyer who still has something to come. */
  override isOpen(): boolean {
    if (areActivitiesOff()) return false;
    if (this.state !== ActivityState.REWARD) return this.state === ActivityState.START;
    return this.isBuy() && this.days.some((day) => this.getState(day) !== ClaimState.CLAIMED);
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.days.some((day) => this.getState(day) === ClaimState.CLAIMABLE));
  }

  override updateAcitivityDraw({ rewardResults }: { rewardResults: RewardRecord[] }, [id]: [Id]): void {
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    this.content.drawIds = withIds(this.content.drawIds, id);
    this.upDateRed();
  }

  override zeroUpdate(): void {
    this.upDateRed();
  }
}
