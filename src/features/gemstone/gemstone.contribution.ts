import { MartialArtsUpgradStarScene } from '#features/martialArts/view/MartialArtsUpgradStarScene';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { GemstoneMainScene } from './equip/view/GemstoneMainScene';
import { MartialArtsGemstoneSelectStyleGuide, MartialArtsGemstoneWearGuide } from './guides';
import './model/GemstoneModule';
import './style/view/MartialArtsStyleListWin';
import './GemstoneParser';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.MARTIAL_ARTS_GEMSTONE, MartialArtsUpgradStarScene, undefined, UiId.MARTIAL_ARTS_GEMSTONE);
    // Both open on the composing tab: no gear has slots, so the first one is empty.
    for (const uiId of [UiId.GEMSTONE, UiId.GEMSTONE_COMPOSITE])
      registry.regOpenView(uiId, GemstoneMainScene, undefined, 1);
  },
  guides(registry) {
    registry.reg({ MartialArtsGemstoneSelectStyleGuide, MartialArtsGemstoneWearGuide });
  },
};
