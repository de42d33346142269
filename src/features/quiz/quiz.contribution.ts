import { BaseRankData } from '#features/ranking/BaseRankData';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { SUBJECTS } from './AnsweringHelper';
import './AnsweringModule';
import './AnsweringNetCmd';
import { AnsweringRewardData } from './AnsweringRewardData';
import { AnsweringWin } from './view/AnsweringWin';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.ANSWERING, AnsweringWin),
  ranks: (registry) => registry.reg(...SUBJECTS.map((subject) => new BaseRankData(subject))),
  rankRewards: (registry) => registry.reg(...SUBJECTS.map((subject) => new AnsweringRewardData(subject))),
};
