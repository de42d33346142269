import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import * as guides from './guides';
import { MartialArtsCultivateEnterScene } from './hub/MartialArtsCultivateEnterScene';
import './level/MartialArtsUpStageSuccessWin';
import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import './star/MartialArtsUpStarSuccessWin';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.MARTIAL_ARTS_CULTIVATE_ENTER, MartialArtsCultivateEnterScene, () =>
      MartialArtsOneKeyMgr.ins.isShow(),
    );
  },
  guides(registry) {
    registry.reg({ ...guides });
  },
};
