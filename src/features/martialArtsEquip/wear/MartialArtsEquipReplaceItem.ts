import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { ClickInterval } from '#framework/time/ClickInterval';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import { PieceRow } from '../view/PieceRow';
import { MartialArtsEquipReplaceWin } from './MartialArtsEquipReplaceWin';

/** A piece that fits a card's slot: free, in that slot, or worn by another card. */
@component('MartialArtsEquipReplaceItem')
export class MartialArtsEquipReplaceItem extends PieceRow {
  private cardId = 0;

  override onInit(): void {
    this.addClick(this.sureBtn, this.choose);
  }

  setData(cardId: number): void {
    this.cardId = cardId;
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(cardId);
    const piece = MartialArtsEquipMgr.ins.equipVoToOnlyId(this.dataSource);
    if (!card || !piece) return;
    const wearer = piece.martialArtsVo;
    const inSlot = MartialArtsEquipMgr.ins.pieceIn(card, piece.type);
    this.showPiece(piece);
    if (wearer === card) this.descTF.text = '';
    this.sureTF.text = !wearer ? '穿戴' : wearer === card ? '卸下' : '替换';
    this.redImg.visible = !wearer && !!inSlot && inSlot.quality < piece.quality;
  }

  @ClickInterval(500)
  private choose(): void {
    const { cardId, dataSource: onlyId } = this;
    const wearer = MartialArtsEquipMgr.ins.equipVoToOnlyId(onlyId)?.martialArtsVo;
    if (!wearer) wear(cardId, onlyId);
    else if (wearer.onlyId === cardId) takeOff(onlyId);
    else ConfirmWin.openUIView(`${wearer.baseLo.name}功法已装备，是否替换到该功法`, () => wear(cardId, onlyId));
  }
}

/** The reply moves the old piece out of the slot. */
function wear(cardId: number, onlyId: number): void {
  if (MartialArtsModule.ins.martialArtsVoToOnlyId(cardId) && MartialArtsEquipMgr.ins.equipVoToOnlyId(onlyId)) {
    MartialArtsNetCmd.ins.equipWear([{ id: cardId, wearIds: [onlyId] }]);
  }
  MartialArtsEquipReplaceWin.closeUI();
}

function takeOff(onlyId: number): void {
  MartialArtsNetCmd.ins.equipTakeOff([onlyId]);
  MartialArtsEquipReplaceWin.closeUI();
}
