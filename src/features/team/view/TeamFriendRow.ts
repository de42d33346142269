import { component } from '#engine/scene/ClassRegistry';
import { FriendRow } from '#features/friends/view/FriendRow';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, countdown, label } from '#ui/layout/pieces';
import type { TeamBaseModule } from '../TeamBaseModule';
import { TeamNetCmd } from '../TeamNetCmd';

const STATE = { x: 192, y: 0, w: 144, size: TypeSize.small, color: Look.fadedInk };

const TeamFriendRowH = bind(FriendRow, {
  inviteBtn: button('邀请', { x: 192, y: 0, w: 136, h: 72 }),
  isInviteTF: label('已在队伍中', STATE),
  waitTF: countdown('$1秒后重试', { ...STATE, format: (leftMs) => `${Math.ceil(leftMs / 1000)}` }),
});

/** A friend who can be asked to join the player's team. */
@component('TeamFriendRow')
export class TeamFriendRow extends TeamFriendRowH {
  private mode: TeamBaseModule | undefined;

  override onShow(): void {
    this.addClick(this.inviteBtn, this.invite);
  }

  show(mode: TeamBaseModule): void {
    this.mode = mode;
    this.setData(this.dataSource);
    this.showState();
  }

  private showState(): void {
    const { id } = this.dataSource;
    const isMember = !!this.mode?.team?.isInTeam(id);
    const pause = this.mode?.invitePauseOf(id) ?? 0;
    this.isInviteTF.visible = isMember;
    this.waitTF.set(isMember ? 0 : pause, () => this.showState());
    this.inviteBtn.visible = !isMember && !pause;
  }

  private invite(): void {
    if (!this.mode) return;
    TeamNetCmd.ins.invite(this.mode, this.dataSource.id);
    this.showState();
  }
}
