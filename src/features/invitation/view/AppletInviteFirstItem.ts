import { component } from '#engine/scene/ClassRegistry';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import { App } from '#framework/App';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, stack, view } from '#ui/layout/pieces';
import { FissionMgr } from '../FissionMgr';
import type { Invitee } from '../records';

const AppletInviteFirstItemH = bind(
  CBaseView,
  {
    slotBox: stack(
      { w: 112, h: 112 },
      {
        slotImg: image(LookPicture.field, { w: 104, h: 104, stretch: true }),
        addImg: image('plus', { w: 48, h: 48 }),
        headView: view(() => PlayerHead, {}, { useClick: false }),
      },
    ),
    nameTF: label('', { w: 128, size: TypeSize.small }),
  },
  { w: 128, h: 152, gap: 4 },
);

/** A place for an invited player. A tap shows them, or invites somebody while it is empty. */
@component('AppletInviteFirstItem')
export class AppletInviteFirstItem extends AppletInviteFirstItemH {
  private invitee: Invitee | undefined;

  override onShow(): void {
    this.addClick(this, this.onTap);
  }

  setData(invitee: Invitee | undefined): void {
    this.invitee = invitee;
    this.headView.visible = !!invitee;
    this.slotImg.visible = this.addImg.visible = !invitee;
    this.headView.setAvatar(invitee);
    this.nameTF.text = invitee?.name ?? '前往邀请';
    this.nameTF.fontColor = invitee ? Look.ink : Look.fadedInk;
  }

  private onTap(): void {
    if (!this.invitee) FissionMgr.ins.fissionInviteOrShare();
    else {
      PlayerInfoWin.openUI(this.invitee.id);
      App.tips.toast('查询玩家信息');
    }
  }
}
