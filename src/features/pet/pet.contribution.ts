import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { PetBackGuide, PetLineupGuide, PetUpLevelGuide } from './guides';
import { PetScene } from './list/view/PetScene';
import './PetModule';
import './PetNetCmd';
import './view/PetBuffTips';
import './view/PetMartialArtsDetailTips';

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
