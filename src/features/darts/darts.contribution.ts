import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { DartsMainScene } from './DartsMainScene';
import { DartsModule } from './DartsModule';
import {
  DartsLotteryBackGuide,
  DartsLotteryGuide,
  DartsRefineBackGuide,
  DartsRefineGuide,
  DartsWearBackGuide,
  DartsWearGuide,
} from './guides';
import './DartsNetCmd';
import './rewards/DartsFragmentRewardParser';
import './rewards/DartsRewardParser';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.DARTS, () => DartsModule.ins.getAttr());
}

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
