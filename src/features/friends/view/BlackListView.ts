import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { SocialityModule } from '../SocialityModule';
import { SocialityMsg } from '../SocialityMsg';
import { BlackListItem } from './BlackListItem';
import { FriendCounter } from './FriendCounter';

const BlackListViewH = bind(
  CBaseView,
  { counter: view(() => FriendCounter), blackList: list(() => BlackListItem, { empty: '黑名单空空如也' }) },
  { w: 560, h: 800 },
);

/** The players whose chat this one doesn't get. */
@component('BlackListView')
export class BlackListView extends BlackListViewH {
  override regView(): void {
    this.regViewFun(
      SocialityModule.ins,
      [SocialityMsg.REFRESH_LIST, SocialityMsg.ADD_BLACK, SocialityMsg.REMOVE_BLACK],
      this.showBlacks,
    );
  }

  onUpdate(): void {
    this.showBlacks();
    void SocialityModule.ins.getBlackList();
  }

  private showBlacks(): void {
    this.blackList.array = SocialityModule.ins.blacks.all;
  }
}
