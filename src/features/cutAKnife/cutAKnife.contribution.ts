import { ActivityType } from '#features/activity/ActivityType';
import { ChatType } from '#features/chat/records';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { UIHooks } from '#ui/UIHooks';
import { CutAKnifeNetCmd } from './CutAKnifeNetCmd';
import { CutAKnifeParser } from './CutAKnifeParser';
import { CutAKnifeCardView } from './view/CutAKnifeCardView';
import { CutAKnifeWin } from './view/CutAKnifeWin';
import { CutAknifeHelprScene } from './view/CutAknifeHelprScene';

export function register(): void {
  UIHooks.suspenses.add(() => CutAKnifeNetCmd.ins.isHelping || CutAknifeHelprScene.showing());
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.CUT_A_KNIFE, CutAKnifeParser),
  opens: (registry) => registry.regOpenView(UiId.CUT_AKNIFE, CutAKnifeWin),
  chat: (registry) => registry.regCard(ChatType.CUT_A_KNIFE, CutAKnifeCardView),
};
