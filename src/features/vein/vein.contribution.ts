import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { VeinChongGuide } from './guides';
import { VeinModule } from './VeinModule';
import { VeinMainView } from './view/VeinMainView';
import './VeinNetCmd';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.VEIN, () => VeinModule.ins.getAttr());
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.VEIN, VeinMainView);
  },
  guides(registry) {
    registry.reg({ VeinChongGuide });
  },
};
