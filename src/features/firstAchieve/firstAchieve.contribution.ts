import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AchieveRankWin } from './view/AchieveRankWin';
import { FirstRankWin } from './view/FirstRankWin';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.FIRST_RANK, FirstRankWin);
    registry.regOpenView(UiId.FIRST_RANK_TASK, AchieveRankWin);
  },
  ranks: (registry) => registry.reg(new BaseRankData(RankType.ULTIMATE_LEARNING), new BaseRankData(RankType.PET)),
};
