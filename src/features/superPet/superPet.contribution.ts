import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { SuperPetDeployGuide, SuperPetIncubateGuide, SuperPetUpgradeGuide } from './guides';
import './model/SuperPetModule';
import { SuperPetMainScene } from './SuperPetMainScene';
import './SuperPetNetCmd';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.SUPER_PET, SuperPetMainScene, undefined, UiId.SUPER_PET_SURVEY);
    registry.regOpenView(UiId.SUPER_PET_INCUBATE, SuperPetMainScene, undefined, UiId.SUPER_PET_INCUBATE);
  },
  guides(registry) {
    registry.regMainOnly({ SuperPetIncubateGuide, SuperPetDeployGuide, SuperPetUpgradeGuide });
  },
};
