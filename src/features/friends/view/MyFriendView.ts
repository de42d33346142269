import { component } from '#engine/scene/ClassRegistry';
import { SocialityGlobalSettingLO } from '#tables/friends/SocialityGlobalSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, list, row, view } from '#ui/layout/pieces';
import { FriendHelper } from '../FriendHelper';
import { SocialityModule } from '../SocialityModule';
import { SocialityMsg } from '../SocialityMsg';
import { FriendAddView } from './FriendAddView';
import { FriendCounter } from './FriendCounter';
import { FriendItem } from './FriendItem';

const MyFriendViewH = bind(
  CBaseView,
  {
    counter: view(() => FriendCounter),
    pointTF: label('', { over: true, w: 544, align: 'right', size: TypeSize.small, color: Look.fadedInk }),
    friendList: list(() => FriendItem, { empty: '江湖独行，何不结交几位好友' }),
    bottomBox: row({ gap: 24 }, { addBtn: button('添加好友'), oneKeyBtn: button('一键赠领', { main: true }) }),
  },
  { w: 560, h: 800 },
);

const CHANGES = [
  SocialityMsg.REFRESH_LIST,
  SocialityMsg.SEND_POINT,
  SocialityMsg.RECEIVE_POINT,
  SocialityMsg.AGREE_APPLY,
  SocialityMsg.DELETE,
  SocialityMsg.ADD_BLACK,
];

/** The player's friends, those who are online first. */
@component('MyFriendView')
export class MyFriendView extends MyFriendViewH {
  override regView(): void {
    this.regViewFun(SocialityModule.ins, CHANGES, this.showFriends);
  }

  override onShow(): void {
    this.addClick(this.addBtn, () => FriendAddView.openUI());
    this.addClick(this.oneKeyBtn, () => FriendHelper.ins.oneKeyGiveGetPower());
  }

  onUpdate(): void {
    this.showFriends();
    this.friendList.scrollTo(0);
  }

  private showFriends(): void {
    const model = SocialityModule.ins;
    this.pointTF.text = `今日领取 ${model.receivePoint}/${SocialityGlobalSettingLO.Receive_Point_Limit}`;
    this.oneKeyBtn.gray = !FriendHelper.ins.canGivePower && !FriendHelper.ins.canGetPower;
    this.friendList.array = model.getFriends().sort((a, b) => Number(!a.online) - Number(!b.online));
  }
}
