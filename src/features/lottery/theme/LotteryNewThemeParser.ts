import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { LotteryNewThemeAchievementConfigLO } from '#tables/lottery/LotteryNewThemeAchievementConfigLO';
import { LotteryNewThemeConfigLO } from '#tables/lottery/LotteryNewThemeConfigLO';
import { LotteryNewThemeRewardConfigLO } from '#tables/lottery/LotteryNewThemeRewardConfigLO';
import { type GrandAchievement, GrandLotteryParser } from '../grand/GrandLotteryParser';
import type { ThemeInfo, ThemeRecord } from './records';

interface DrawnAchievements {
  rewardResults?: RewardRecord[];
  additional?: ThemeInfo;
}

/** A themed lottery. Each grand prize has achievements of its own. */
export class LotteryNewThemeParser extends GrandLotteryParser<ThemeInfo, ThemeRecord> {
  override get acLO(): TableRow<typeof LotteryNewThemeConfigLO> | undefined {
    return LotteryNewThemeConfigLO.get(this.activityId);
  }

  override get achLOs(): readonly GrandAchievement[] {
    if (!this.selectGrandId) return [];
    return LotteryNewThemeAchievementConfigLO.getMulti(
      ['activityId', 'grandId'],
      [this.activityId, this.selectGrandId],
    );
  }

  protected override get poolLOs() {
    return this.acLO ? LotteryNewThemeRewardConfigLO.getMulti(['poolId'], [this.acLO.poolId]) : [];
  }

  /** The achievement that was taken for this number of draws; it may be that of an earlier grand prize. */
  getServerAchRecord({ lotteryTimes }: GrandAchievement): number | undefined {
    return this.contentInfo?.drawIds?.[lotteryTimes];
  }

  override shownAchievement(row: GrandAchievement): GrandAchievement {
    return LotteryNewThemeAchievementConfigLO.get(this.getServerAchRecord(row) ?? row.id) ?? row;
  }

  override isDrawAchReward(row: GrandAchievement): boolean {
    return this.getServerAchRecord(row) !== undefined;
  }

  override updateAcitivityDraw({ rewardResults, additional }: DrawnAchievements): void {
    RewardListScene.openTips(rewardResults);
    this.lotteryHandler(additional);
  }
}
