import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ImmortalInviteGuide, ImmortalSendGiftGuide } from './guides';
import { ImmortalListView } from './roster/ImmortalListView';
import './ImmortalModule';
import './ImmortalNetCmd';
import './tips/ImmortalSkillTips';
import './tips/ImmortalTips';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.IMMORTAL, ImmortalListView);
  },
  guides(registry) {
    registry.reg({ ImmortalInviteGuide, ImmortalSendGiftGuide });
  },
};
