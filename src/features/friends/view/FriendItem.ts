import { component } from '#engine/scene/ClassRegistry';
import { ChatWin } from '#features/chat/view/ChatWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label } from '#ui/layout/pieces';
import { FriendPointState, type FriendVo } from '../FriendVo';
import { SocialityModule } from '../SocialityModule';
import { SocialityMsg } from '../SocialityMsg';
import { FriendRow } from './FriendRow';

const FriendItemH = bind(FriendRow, {
  chatBtn: button(
    '',
    { skin: '', x: 128, y: 0, w: 88, h: 112 },
    {
      chatImg: image('menu_chat-bubble', { x: 0, y: 14, w: 72, h: 72 }),
      chatTF: label('传话', { x: 0, y: -38, size: TypeSize.small }),
    },
  ),
  pointBtn: button(
    '',
    { skin: '', x: 220, y: 0, w: 88, h: 112 },
    {
      heartImg: image('img_hy_aixin_hui', { x: 0, y: 14, w: 72, h: 72 }),
      markImg: image('', { x: 28, y: 40, w: 32, h: 32 }),
      pointTF: label('', { x: 0, y: -38, size: TypeSize.small }),
    },
  ),
});

const POINT_LOOKS = {
  [FriendPointState.NONE]: { text: '已赠送', color: Look.fadedInk, mark: '' },
  [FriendPointState.NO_RECEIVE]: { text: '领取', color: Look.jade, mark: 'img_hy_btngreen' },
  [FriendPointState.NO_GIVE]: { text: '赠送', color: Look.cinnabar, mark: 'img_hy_zhuangtai_red_xiao' },
};

/** A friend, with the heart that gives or draws a point. */
@component('FriendItem')
export class FriendItem extends FriendItemH {
  override regView(): void {
    this.regViewFun(SocialityModule.ins, [SocialityMsg.LOGIN_PUSH, SocialityMsg.LOGOUT_PUSH], this.showOnline);
  }

  override onShow(): void {
    // There is no private chat: the words go to everybody, and the friend is mentioned.
    this.addClick(this.chatBtn, () => ChatWin.openTo({ id: this.dataSource.id, name: this.dataSource.name }));
    this.addClick(this.pointBtn, this.usePoint);
  }

  override setData(friend: FriendVo): void {
    super.setData(friend);
    const { text, color, mark } = POINT_LOOKS[friend.state];
    this.pointTF.text = text;
    this.pointTF.fontColor = color;
    this.markImg.skin = mark;
    this.heartImg.gray = !mark;
    this.showOnline();
  }

  private showOnline(): void {
    const { online } = this.dataSource;
    this.stateTF.set(undefined, online ? '在线' : '离线');
    this.stateTF.fontColor = online ? '#299315' : '#627993';
  }

  private usePoint(): void {
    const friend = this.dataSource;
    if (friend.state === FriendPointState.NO_RECEIVE) friend.receive();
    else if (friend.state === FriendPointState.NO_GIVE) friend.give();
  }
}
