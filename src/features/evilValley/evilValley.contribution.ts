import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import './EvilValleyModule';
import './EvilValleyNetCmd';
import { EvilValleyScene } from './view/EvilValleyScene';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.EVILVALLEY, EvilValleyScene),
  ranks: (registry) => registry.reg(new BaseRankData(RankType.EVIL_VALLEY)),
};
