import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { fitScroll } from '#ui/layout/bind';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import { MartialArtsEquipScene } from '../raise/MartialArtsEquipScene';
import { drawPieceHead } from '../view/pieceHead';
import { MartialArtsEquipDetailWinH } from './MartialArtsEquipDetailWin.h';
import { MartialArtsEquipReplaceWin } from './MartialArtsEquipReplaceWin';

const MAX_PANEL_HEIGHT = 410;

/** One piece with its attributes and its suit, and what can be done with it. */
@component('MartialArtsEquipDetailWin')
export class MartialArtsEquipDetailWin extends MartialArtsEquipDetailWinH {
  override stopPropagation = false;
  private onlyId = 0;

  override onInit(): void {
    this.addAction(this.sureBtn, ({ onlyId }) => {
      MartialArtsEquipMgr.ins.setSelecOnlyId(onlyId);
      MartialArtsEquipScene.openUI();
    });
    this.addAction(this.replaceBtn, ({ martialArtsVo, type }) => {
      if (martialArtsVo) MartialArtsEquipReplaceWin.openUI(martialArtsVo.onlyId, type);
    });
    this.addAction(this.taskOffBtn, ({ martialArtsVo, onlyId }) => {
      if (martialArtsVo) MartialArtsNetCmd.ins.equipTakeOff([onlyId]);
    });
  }

  override onRefresh(onlyId: number, hideButtons = false): void {
    this.onlyId = onlyId;
    this.btnBox.visible = !hideButtons;
    const piece = MartialArtsEquipMgr.ins.equipVoToOnlyId(onlyId);
    if (piece) this.draw(piece);
    else this.timer.frameOnce(1, this, this.closeSelf);
  }

  getEquipRefineBtn(): Button {
    return this.sureBtn;
  }

  private draw(piece: MartialArtsEquipVoData): void {
    const wearer = piece.martialArtsVo;
    this.redImg.visible = !!wearer && piece.redPoint();
    this.replaceRedImg.visible = !!wearer && MartialArtsEquipMgr.ins.replaceRedPoint(wearer, piece.type);
    drawPieceHead(this, piece);
    this.baseItem.setData(piece);
    this.baseAttrBox.show(piece.showAttrs(), (item, attr) => item.show(attr));
    const extras = piece.stageExtraAttrs();
    this.extraBox.visible = extras.length > 0;
    this.extraAttrBox.show(extras, (item, attr) => item.show(attr));
    const suit = piece.activateShowSuitInfo();
    this.suitBox.visible = suit.los.length > 0;
    this.suitBox.show(suit);
    this.descTF.text = piece.baseLo?.desc ?? '';
    fitScroll(this.node, this.equipPanel, MAX_PANEL_HEIGHT);
  }

  /** Every button closes the window. */
  private addAction(button: Button, act: (piece: MartialArtsEquipVoData) => void): void {
    this.addClick(button, () => {
      const piece = MartialArtsEquipMgr.ins.equipVoToOnlyId(this.onlyId);
      if (piece) act(piece);
      this.closeSelf();
    });
  }
}
