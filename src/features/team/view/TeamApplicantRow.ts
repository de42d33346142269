import { component } from '#engine/scene/ClassRegistry';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label } from '#ui/layout/pieces';
import type { TeamBaseModule } from '../TeamBaseModule';
import { TeamRecordType } from '../TeamModuleRecords';
import { TeamNetCmd } from '../TeamNetCmd';

const SIZE = { y: 0, h: 72, size: TypeSize.normal };

const TeamApplicantRowH = bind(PlayerRow, {
  rejectBtn: button('拒绝', { ...SIZE, x: 116, w: 88 }),
  acceptBtn: button('同意', { ...SIZE, x: 218, w: 108, main: true }),
  isApplyTF: label('', { x: 192, y: 0, w: 136, color: Look.fadedInk }),
});

/** A player who wants to join the team. */
@component('TeamApplicantRow')
export class TeamApplicantRow extends TeamApplicantRowH {
  declare dataSource: PlayerBaseVo;
  private mode: TeamBaseModule | undefined;

  override onShow(): void {
    this.addClick(this.rejectBtn, () => this.mode && TeamNetCmd.ins.refuse(this.mode, [this.dataSource.id]));
    this.addClick(this.acceptBtn, () => this.mode && TeamNetCmd.ins.agree(this.mode, [this.dataSource.id]));
  }

  show(mode: TeamBaseModule): void {
    this.mode = mode;
    this.showPlayer(this.dataSource);
    this.isApplyTF.text = answerOf(mode, this.dataSource);
    this.rejectBtn.visible = this.acceptBtn.visible = !this.isApplyTF.text;
  }
}

function answerOf({ recordMap }: TeamBaseModule, { id }: PlayerBaseVo): string {
  if (recordMap.has(TeamRecordType.ACCEPT, id)) return '已接受';
  return recordMap.has(TeamRecordType.REFUSE, id) ? '已拒绝' : '';
}
