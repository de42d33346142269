import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { PetBackGuide, PetLineupGuide, PetUpLevelGuide } from './guides';
import { PetScene } from './list/view/PetScene';
import { PetModule } from './model/PetModule';
import './PetNetCmd';
import './PetRewardParser';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { petConditions } from './conditions';

export function register(): void {
  ConditionMgr.register(petConditions);
  AttributeMgr.ins.register(AttrSourceType.PET, () => PetModule.ins.getAttr());
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.PET, PetScene);
    for (const tab of [UiId.PET_LIST, UiId.PET_FETTER]) registry.regOpenView(tab, PetScene, undefined, tab);
  },
  guides(registry) {
    registry.reg({ PetLineupGuide, PetUpLevelGuide });
    registry.regMainOnly({ PetBackGuide });
  },
};
