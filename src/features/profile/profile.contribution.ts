import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { SettingView } from './account/SettingView';
import { RoleSkinWin } from './RoleSkinWin';
import { PlayerScene } from './role/PlayerScene';
import './dress/RoleUnlockWin';
import './other/PlayerInfoWin';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.ROLE_ENTER, PlayerScene);
    registry.regOpenView(UiId.ROLE_SETTING, SettingView);
    for (const uiId of [UiId.ROLE_INFO, UiId.ROLE_FIGURE, UiId.ROLE_AVATAR, UiId.ROLE_TITLE]) {
      registry.regOpenView(uiId, RoleSkinWin, undefined, uiId);
    }
  },
};
