import { RankType } from '#features/ranking/RankType';
import { BaseRankRewardData } from '#features/ranking/reward/BaseRankRewardData';
import { UiId } from '#framework/UiId';
import { ThemeTrialRankConfigLO } from '#tables/lottery/ThemeTrialRankConfigLO';

/** What the places in one theme's trial earn. */
export class ThemeTrialRewardData extends BaseRankRewardData {
  private activityId = 0;

  constructor() {
    super(RankType.THEME_TRIAL);
  }

  override onInject(): void {
    this.inject(UiId.THEME_TRIAL_RANK_REW, ThemeTrialRankConfigLO.getMulti(['activityId'], [this.activityId]));
  }

  setActivityId(activityId: number): void {
    this.activityId = activityId;
    this.onInject();
  }

  override getBottomDesc(): string {
    return '<color=#5D6779>奖励于活动结束后通过邮件发放</color>';
  }
}
