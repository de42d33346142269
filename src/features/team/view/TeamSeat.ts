import { component } from '#engine/scene/ClassRegistry';
import { viewPlayer } from '#features/ranking/ranked';
import { StringUtil } from '#framework/StringUtil';
import { serverName } from '#model/player/serverName';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, image, label, row, view } from '#ui/layout/pieces';
import type { TeamBaseModule } from '../TeamBaseModule';
import type { TeamMember } from '../TeamVo';
import { askToLead, askToRemove } from '../teamActions';

const SMALL = { w: 100, h: 72, size: TypeSize.small };

const TeamSeatH = bind(
  CBaseView,
  {
    shadowImg: image('main_shadow', { x: 0, y: -48, w: 168, h: 48 }),
    uiRole: view(() => RoleSpineAni, { x: 0, y: -48, scale: 0.9 }),
    addImg: image('plus', { x: 0, y: 32, w: 80, h: 80 }),
    clickBox: box({ x: 0, y: 40, w: 208, h: 240 }),
    tagImg: image('', { x: -80, y: 72, w: 64, h: 64 }),
    plateBox: backed(
      column(
        { x: 0, y: -60, anchorY: 1, w: 208, gap: -4, pad: [4, 0, 4, 0], live: true },
        {
          nameTF: label('', { w: 192, color: Look.paper }),
          fightTF: label('', { w: 192, size: TypeSize.small, color: Look.gold }),
          areaTF: label('', { w: 192, size: TypeSize.small, color: Look.deepPaper }),
        },
      ),
      LookPicture.plate,
    ),
    captainBox: row(
      { x: 0, y: -184, gap: 4 },
      { proposeBtn: button('请离', SMALL), changeCaptainBtn: button('让位', SMALL) },
    ),
  },
  { w: 224, h: 416 },
);

/** A place in the player's team, with its member's figure. A free one asks for somebody to take it. */
@component('TeamSeat')
export class TeamSeat extends TeamSeatH {
  private mode: TeamBaseModule | undefined;
  private memberId: number | string | undefined;

  override onInit(): void {
    this.addClick(this.proposeBtn, () => this.withMember(askToRemove));
    this.addClick(this.changeCaptainBtn, () => this.withMember(askToLead));
  }

  /** `onFree` is the tap on a free seat. */
  show(mode: TeamBaseModule, member: TeamMember | undefined, onFree: () => void): void {
    // A hired mirror shows the player whom it copies.
    const playerId = member?.isMirror ? `${member.id}`.slice(1) : member?.id;
    this.mode = mode;
    this.memberId = member?.id;
    this.setTap(() => (member ? viewPlayer(playerId) : onFree()), this.clickBox);
    this.addImg.visible = !member;
    this.uiRole.showRole(member?.player.roleId ?? 0);
    this.nameTF.text = member?.name ?? '虚位以待';
    this.fightTF.text = member ? `战力 ${StringUtil.num2Wan8(member.player.score ?? 0)}` : '';
    this.areaTF.text = member ? serverName(playerId) : '';
    this.fightTF.node.visible = this.areaTF.node.visible = !!member;
    this.tagImg.skin = member ? tagOf(member, mode) : '';
    this.captainBox.visible = !!member && !member.isCaptain && !!mode.team?.isCaptain;
    this.changeCaptainBtn.visible = !member?.isMirror;
  }

  private withMember(ask: (mode: TeamBaseModule, member: TeamMember) => void): void {
    const member = this.memberId === undefined ? undefined : this.mode?.team?.getMemberById(this.memberId);
    if (this.mode && member) ask(this.mode, member);
  }
}

function tagOf({ isCaptain, isReady }: TeamMember, { hasReadyCheck }: TeamBaseModule): string {
  if (isCaptain) return 'seal_队长';
  if (!hasReadyCheck) return '';
  return isReady ? 'seal_备战' : 'seal_未备';
}
