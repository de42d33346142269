import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityRecord } from '#features/activity/records';
import { hasId, withIds } from '#framework/tally';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import { LotteryThemeConfigLO } from '#tables/lottery/LotteryThemeConfigLO';
import { LotteryThemeRewardConfigLO } from '#tables/lottery/LotteryThemeRewardConfigLO';
import { LotteryNetCmd } from './LotteryNetCmd';
import type { DrawRow, ThemeContent, ThemeRow } from './records';

export enum ThemeRewardState {
  UNREACHED = 1,
  WAITING = 2,
  DRAWN = 3,
}

/** The activity that opens the pool of a theme, with the points that its draws have brought. */
export class LotteryActivityParser extends BaseActivityParser<ThemeContent> {
  /** A new theme begins with a new record of its pool. */
  override init(record: ActivityRecord<ThemeContent>): void {
    super.init(record);
    LotteryNetCmd.ins.getInfo();
  }

  get score(): number {
    return this.content.score ?? 0;
  }

  get themeLo(): ThemeRow | undefined {
    return LotteryThemeConfigLO.getMultiOne(['activityId'], [this.activityId]);
  }

  get themeRewLos() {
    const { themeLo } = this;
    return themeLo ? LotteryThemeRewardConfigLO.getMulti(['themeId'], [themeLo.id]) : [];
  }

  /** Its `type` is that of the theme's pool. */
  get lotteryLo(): DrawRow | undefined {
    const { themeLo } = this;
    return themeLo && LotteryConfigLO.getMultiOne(['themeId'], [themeLo.id]);
  }

  override isOpen(): boolean {
    return super.isOpen() && ConditionMgr.checkCondition(this.themeLo?.conditionID);
  }

  isDraw(rewardId: number): boolean {
    return hasId(this.content.hadDrawThemeReward, rewardId);
  }

  rewState(rewardId: number): ThemeRewardState {
    if (this.isDraw(rewardId)) return ThemeRewardState.DRAWN;
    const needed = LotteryThemeRewardConfigLO.get(rewardId)?.score ?? Infinity;
    return this.score < needed ? ThemeRewardState.UNREACHED : ThemeRewardState.WAITING;
  }

  oneKeyDrawIds(): number[] {
    return this.themeRewLos.map(({ id }) => id).filter((id) => this.rewState(id) === ThemeRewardState.WAITING);
  }

  redPoint(): boolean {
    return this.oneKeyDrawIds().length > 0;
  }

  updateScore(gain: number): void {
    this.content.score = this.score + gain;
  }

  updateThemeReward(rewardIds: readonly number[]): void {
    this.content.hadDrawThemeReward = withIds(this.content.hadDrawThemeReward, ...rewardIds);
  }
}
