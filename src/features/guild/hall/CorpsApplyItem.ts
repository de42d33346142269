import { component } from '#engine/scene/ClassRegistry';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button } from '#ui/layout/pieces';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { CorpsPermissionType } from '../CorpsPermissionType';
import { playerOf } from '../members/CorpsMemberRow';
import type { CorpsApplicant } from '../records';

const SMALL = { y: 0, h: 72, size: TypeSize.normal } as const;

const CorpsApplyItemH = bind(PlayerRow, {
  refuseBtn: button('拒绝', { ...SMALL, x: 112, w: 80 }),
  agreeBtn: button('同意', { ...SMALL, x: 222, w: 100, main: true }),
});

/** An applicant to the guild. */
@component('CorpsApplyItem')
export class CorpsApplyItem extends CorpsApplyItemH {
  declare dataSource: CorpsApplicant;

  override onShow(): void {
    this.addClick(this.refuseBtn, () => CorpsNetCmd.ins.approveApply(this.dataSource.id, false));
    this.addClick(this.agreeBtn, () => CorpsNetCmd.ins.approveApply(this.dataSource.id, true));
  }

  setData(applicant: CorpsApplicant): void {
    this.showPlayer(playerOf(applicant));
    this.agreeBtn.visible = this.refuseBtn.visible = CorpsHelper.hasPermissions(CorpsPermissionType.APPROVE_APPLY);
  }
}
