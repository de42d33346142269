import { component } from '#engine/scene/ClassRegistry';
import { SocialityModule } from '#features/friends/SocialityModule';
import { SocialityMsg } from '#features/friends/SocialityMsg';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import type { TeamBaseModule } from '../TeamBaseModule';
import { TeamMsg } from '../TeamMsg';
import { TeamFriendRow } from './TeamFriendRow';

const TeamFriendsViewH = bind(
  CBaseView,
  { friendList: list(() => TeamFriendRow, { empty: '江湖独行，先去结交几位好友吧' }) },
  { w: 560, h: 800 },
);

/** A tab for members: friends who can be invited, those who are online first. */
@component('TeamFriendsView')
export class TeamFriendsView extends TeamFriendsViewH {
  private mode!: TeamBaseModule;

  override onInit(): void {
    this.friendList.renderHandler = (item) => item.show(this.mode);
  }

  override regView(): void {
    this.regViewFun(SocialityModule.ins, [SocialityMsg.LOGIN_PUSH, SocialityMsg.LOGOUT_PUSH], this.showFriends);
  }

  onUpdate(mode: TeamBaseModule): void {
    this.mode = mode;
    this.regViewFun(mode, TeamMsg.UPDATE_TEAM, this.showFriends);
    this.showFriends();
  }

  private showFriends(): void {
    this.friendList.array = SocialityModule.ins.getFriends().sort((a, b) => Number(!a.online) - Number(!b.online));
  }
}
