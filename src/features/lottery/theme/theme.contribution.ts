import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { ActivityType } from '#features/activity/ActivityType';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankedDamageResultConfig } from '#features/ranking/RankedDamageResultConfig';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ActivityDayTaskParser } from './days/ActivityDayTaskParser';
import { ThemeSignView } from './days/view/ThemeSignView';
import { ThemeTaskView } from './days/view/ThemeTaskView';
import './LotteryNewThemeModule';
import { LotteryNewThemeParser } from './LotteryNewThemeParser';
import { ThemeTrialParser } from './trial/ThemeTrialParser';
import { ThemeTrialRewardData } from './trial/ThemeTrialRewardData';
import { ThemeLotteryTrialView } from './trial/view/ThemeLotteryTrialView';
import { FundGiftParser } from './upStar/FundGiftParser';
import { ThemeLotteryUpStarGiftView } from './upStar/view/ThemeLotteryUpStarGiftView';
import { ThemeLotteryMainView } from './view/ThemeLotteryMainView';

export function register(): void {
  const result = new RankedDamageResultConfig(UiId.THEME_TRIAL, RankType.THEME_TRIAL);
  BattleResultRegistry.ins.register(BattleType.THEME_TRIAL.name, result);
}

export const entry: FeatureEntry = {
  parsers(registry) {
    registry.reg(ActivityType.LOTTERY_NEW_THEME, LotteryNewThemeParser);
    registry.reg(ActivityType.THEME_TRIAL, ThemeTrialParser);
    registry.reg(ActivityType.FUND_GIFT, FundGiftParser);
    registry.reg(ActivityType.ACTIVITY_DAY_TASK, ActivityDayTaskParser);
  },
  tabs(registry) {
    registry.regView(UiId.THEME_LOTTERY_MAIN, ThemeLotteryMainView);
    registry.regView(UiId.THEME_TRIAL, ThemeLotteryTrialView);
    registry.regView(UiId.THEME_FUND_GIFT, ThemeLotteryUpStarGiftView);
    registry.regView(UiId.THEME_SIGN, ThemeSignView);
    registry.regView(UiId.THEME_TASK, ThemeTaskView);
  },
  ranks: (registry) => registry.reg(new BaseRankData(RankType.THEME_TRIAL)),
  rankRewards: (registry) => registry.reg(new ThemeTrialRewardData()),
};
