import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { ImmortalInviteGuide, ImmortalSendGiftGuide } from './guides';
import { ImmortalModule } from './ImmortalModule';
import { ImmortalListView } from './roster/ImmortalListView';
import './ImmortalNetCmd';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.IMMORTAL, () => ImmortalModule.ins.getAttr());
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.IMMORTAL, ImmortalListView);
  },
  guides(registry) {
    registry.reg({ ImmortalInviteGuide, ImmortalSendGiftGuide });
  },
};
