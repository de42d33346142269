import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { InstallationMainScene } from './InstallationMainScene';
import './InstallationUIMgr';
import './view/InstallationUnlockWin';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.INSTALLATION, InstallationMainScene);
  },
};
