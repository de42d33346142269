import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { PetUpgradeGuide } from './guides';
import { WingTabWin } from './view/WingTabWin';
import { WingModule } from './WingModule';
import './WingNetCmd';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.WING, () => WingModule.ins.getAttr());
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.WING, WingTabWin);
  },
  guides(registry) {
    registry.reg({ PetUpgradeGuide });
  },
};
