import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { openSelector } from '#ui/openSelector';
import { PlayerInfoPanel } from './account/PlayerInfoPanel';
import { RoleAvatarView } from './dress/RoleAvatarView';
import { RoleFigureView } from './dress/RoleFigureView';
import { RoleTitleView } from './dress/RoleTitleView';

/** Who the player is and what they wear. It opens on the tab whose UI id it is given. */
@component('RoleSkinWin')
export class RoleSkinWin extends tabbedWindow(1080) {
  override onRefresh(uiId?: unknown): void {
    const all = [
      new TabData(UiId.ROLE_INFO, PlayerInfoPanel),
      new TabData(UiId.ROLE_FIGURE, RoleFigureView),
      new TabData(UiId.ROLE_AVATAR, RoleAvatarView),
      new TabData(UiId.ROLE_TITLE, RoleTitleView),
    ];
    const shown = all.filter((tab) => tab.checkIsShow());
    const index = shown.findIndex((tab) => tab.uiId === openSelector(uiId, ''));
    this.comView.setData(shown, Math.max(0, index));
  }
}
