import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { NamedTab } from '#ui/frames/NamedTab';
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
      new NamedTab(UiId.ROLE_INFO, '我的名帖|名帖', PlayerInfoPanel),
      new NamedTab(UiId.ROLE_FIGURE, '形象', RoleFigureView),
      new TabData(UiId.ROLE_AVATAR, RoleAvatarView),
      new NamedTab(UiId.ROLE_TITLE, '称号', RoleTitleView),
    ];
    const shown = all.filter((tab) => tab.checkIsShow());
    const index = shown.findIndex((tab) => tab.uiId === openSelector(uiId, ''));
    this.comView.setData(shown, Math.max(0, index));
  }
}
