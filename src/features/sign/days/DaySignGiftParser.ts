import { ActivityState } from '#features/activity/ActivityState';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { daysSince } from '#framework/time/midnights';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { SystemModule } from '#model/system/SystemModule';
import type { TableRow } from '#tables/core/TableRow';
import { DaySignBaseConfigLO } from '#tables/sign/DaySignBaseConfigLO';
import { greetedKey } from '../greetedKey';

export type DaySignRow = TableRow<typeof DaySignBaseConfigLO>;

export interface DaySignContent {
  /** Ids of the rows that were claimed. */
  draws?: number[];
}

/** A sign-in with one reward for each of its days. One sign claims all days up to today, so none is lost. */
export class DaySignGiftParser extends BaseActivityParser<DaySignContent> {
  get baseLos(): readonly DaySignRow[] {
    return DaySignBaseConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  get draws(): readonly number[] {
    return this.content.draws ?? [];
  }

  /** The present day, in calendar days from 1, the day of its start. */
  get loginDay(): number {
    return daysSince(this.startTime) + 1;
  }

  get isCanSign(): boolean {
    return this.baseLos.some((row) => this.checkState(row) === ClaimState.CLAIMABLE);
  }

  /** The calendar days that the activity touches; 0 while it is not open. */
  getContinueDays(): number {
    return this.isOpen() ? daysSince(this.startTime, this.endTime - 1) + 1 : 0;
  }

  checkState({ id, loginDay }: DaySignRow): ClaimState {
    const isReached = loginDay <= this.loginDay;
    return claimStateOf(isReached, isReached && this.draws.some((drawn) => Number(drawn) === id));
  }

  /** Open from its first row's day until the server stops it, whatever the clock says. */
  override isOpen(): boolean {
    const { state, uisettingLo: setting, loginDay } = this;
    if (state === ActivityState.NOT_START || state === ActivityState.STOP) return false;
    return (
      !!setting &&
      ConditionMgr.checkCondition(setting.conditionID) &&
      this.baseLos.some((row) => row.loginDay <= loginDay)
    );
  }

  override isCanDraw(): boolean {
    return this.isCanSign;
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.isCanSign);
  }

  override updateAcitivityDraw({ rewardResults }: { rewardResults: RewardRecord[] }): void {
    RewardListScene.openTips(rewardResults, { isForced: true });
    const day = daysSince(this.startTime, SystemModule.ins.answerTime) + 1;
    const reached = this.baseLos.filter((row) => row.loginDay <= day && this.checkState(row) === ClaimState.CLAIMABLE);
    this.content.draws = [...this.draws, ...reached.map(({ id }) => id)];
    this.upDateRed();
  }

  override zeroUpdate(): void {
    this.upDateRed();
  }

  /** Its window has not been shown today. */
  checkLoginOpen(): boolean {
    return !ClientDataModule.ins.getDayValue(greetedKey(this.activityId));
  }

  UpdateLoginState(): void {
    if (this.checkLoginOpen()) ClientDataModule.ins.setDayValue(greetedKey(this.activityId), true);
  }
}
