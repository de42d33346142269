import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import './EvilValleyModule';
import './EvilValleyNetCmd';
import { EvilValleyGuide } from './guides';
import { EvilValleyScene } from './view/EvilValleyScene';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.EVILVALLEY, EvilValleyScene),
  guides: (registry) => registry.reg({ EvilValleyGuide }),
  ranks: (registry) => registry.reg(new BaseRankData(RankType.EVIL_VALLEY)),
};
