import { ActivityType } from '#features/activity/ActivityType';
import { ChatType } from '#features/chat/records';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { CutAKnifeParser } from './CutAKnifeParser';
import { CutAKnifeCardView } from './view/CutAKnifeCardView';
import { CutAKnifeWin } from './view/CutAKnifeWin';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.CUT_A_KNIFE, CutAKnifeParser),
  opens: (registry) => registry.regOpenView(UiId.CUT_AKNIFE, CutAKnifeWin),
  chat: (registry) => registry.regCard(ChatType.CUT_A_KNIFE, CutAKnifeCardView),
};
