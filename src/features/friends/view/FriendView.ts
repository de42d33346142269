import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { NamedTab } from '#ui/frames/NamedTab';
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
      new NamedTab(UiId.FRIEND_APPLY_LIST, '好友申请|申请', FriendApplyView),
      new NamedTab(UiId.FRIEND_BLACK_LIST, '黑名单', BlackListView),
    ]);
  }
}
