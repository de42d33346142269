import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { BlackListView } from './BlackListView';
import { FriendApplyView } from './FriendApplyView';
import { MyFriendView } from './MyFriendView';

/** Friends, applications and the blacklist. */
@component('FriendView')
export class FriendView extends tabbedWindow(1080) {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.FRIEND, MyFriendView),
      new TabData(UiId.FRIEND_APPLY_LIST, FriendApplyView),
      new TabData(UiId.FRIEND_BLACK_LIST, BlackListView),
    ]);
  }
}
