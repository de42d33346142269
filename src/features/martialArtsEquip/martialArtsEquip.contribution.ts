import { MartialArtsUpgradStarScene } from '#features/martialArts/view/MartialArtsUpgradStarScene';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import {
  MartialArtsEquipBackGuide,
  MartialArtsEquipRefineGuide,
  MartialArtsEquipUpQualityGuide,
  MartialArtsEquipUpStageGuide,
  MartialArtsEquipWearGuide,
} from './guides';
import './raise/MartialArtsEquipWashView';
import './view/MartialArtsEquipRewardDetailWin';
import './MartialArtsEquipParser';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.MARTIAL_ARTS_EQUIP, MartialArtsUpgradStarScene, undefined, UiId.MARTIAL_ARTS_EQUIP);
  },
  guides(registry) {
    registry.reg({
      MartialArtsEquipWearGuide,
      MartialArtsEquipRefineGuide,
      MartialArtsEquipUpStageGuide,
      MartialArtsEquipUpQualityGuide,
    });
    registry.regMainOnly({ MartialArtsEquipBackGuide });
  },
};
