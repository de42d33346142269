import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { ClickInterval } from '#framework/time/ClickInterval';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import { PieceRow } from '../view/PieceRow';

/** A piece that may pay for a quality rise. One that is worn has to be taken off first. */
@component('MartialArtsEquipUpQualityEquipCostItem')
export class MartialArtsEquipUpQualityEquipCostItem extends PieceRow {
  private onChoose: ((onlyId: number) => void) | undefined;

  override onInit(): void {
    this.addClick(this.sureBtn, this.choose);
  }

  setData(onChoose: (onlyId: number) => void): void {
    this.onChoose = onChoose;
    const piece = MartialArtsEquipMgr.ins.equipVoToOnlyId(this.dataSource);
    if (piece) this.showPiece(piece);
  }

  @ClickInterval(200)
  private choose(): void {
    // The player has chosen a piece that is just coming off its card.
    if (MartialArtsNetCmd.ins.isRearming) return;
    const { dataSource: onlyId, onChoose } = this;
    const done = () => onChoose?.(onlyId);
    if (!MartialArtsEquipMgr.ins.equipVoToOnlyId(onlyId)?.martialArtsVo) done();
    else
      ConfirmWin.openUIView('是否确定下阵该招式用于升品消耗？？', () =>
        MartialArtsNetCmd.ins.equipTakeOff([onlyId], done),
      );
  }
}
