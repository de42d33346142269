import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { DartsMainScene } from './DartsMainScene';
import {
  DartsLotteryBackGuide,
  DartsLotteryGuide,
  DartsRefineBackGuide,
  DartsRefineGuide,
  DartsWearBackGuide,
  DartsWearGuide,
} from './guides';

import './DartsModule';
import './DartsNetCmd';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.WEAPON, DartsMainScene);
  },
  guides(registry) {
    registry.regMainOnly({
      DartsLotteryGuide,
      DartsRefineGuide,
      DartsWearGuide,
      DartsLotteryBackGuide,
      DartsRefineBackGuide,
      DartsWearBackGuide,
    });
  },
};
