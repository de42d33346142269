import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { BlackListView } from './BlackListView';
import { FriendApplyView } from './FriendApplyView';
import { MyFriendView } from './MyFriendView';

const FriendViewH = bind(CBaseWin, { comView: view(() => CommonFramView, { h: 1080 }) }, { frame: 'none' });

/** Friends, applications and the blacklist. */
@component('FriendView')
export class FriendView extends FriendViewH {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.FRIEND, MyFriendView),
      new TabData(UiId.FRIEND_APPLY_LIST, FriendApplyView),
      new TabData(UiId.FRIEND_BLACK_LIST, BlackListView),
    ]);
  }
}
