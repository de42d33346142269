import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { SuperPetDeployGuide, SuperPetHatchGuide, SuperPetIncubateGuide, SuperPetUpgradeGuide } from './guides';
import { SuperPetModule } from './model/SuperPetModule';
import { SuperPetMainScene } from './SuperPetMainScene';
import './SuperPetNetCmd';
import './SuperPetRewardParser';
import './develop/SuperPetSkillBookParser';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.SUPER_PET, () => SuperPetModule.ins.getAttr());
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.SUPER_PET, SuperPetMainScene, undefined, UiId.SUPER_PET_SURVEY);
    registry.regOpenView(UiId.SUPER_PET_INCUBATE, SuperPetMainScene, undefined, UiId.SUPER_PET_INCUBATE);
  },
  guides(registry) {
    registry.regMainOnly({ SuperPetIncubateGuide, SuperPetHatchGuide, SuperPetDeployGuide, SuperPetUpgradeGuide });
  },
};
