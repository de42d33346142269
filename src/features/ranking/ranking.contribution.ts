import type { FeatureEntry } from '#main/FeatureEntry';
import { BaseRankData } from './BaseRankData';
import './RankingModule';
import './RankingNetCmd';
import { RankType } from './RankType';
import './view/RankingWin';

export const entry: FeatureEntry = {
  // The modes of the battle stand below the features, and can't enter themselves.
  ranks: (registry) => registry.reg(new BaseRankData(RankType.MAIN_LINE)),
};
