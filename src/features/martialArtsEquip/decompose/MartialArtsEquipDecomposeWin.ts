import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { QualitySetting } from '#model/selection/QualitySetting';
import { Selection } from '#model/selection/Selection';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import { MartialArtsEquipDecomposeWinH } from './MartialArtsEquipDecomposeWin.h';

/** One key spares what the lineup could wear. */
function selectable() {
  const wanted = MartialArtsEquipMgr.ins.wantedPieces();
  return MartialArtsEquipMgr.ins
    .freePieces()
    .map((piece) => ({ id: piece.onlyId, quality: piece.quality, isSpared: wanted.has(piece) }));
}

/** Melts free pieces into the experience of the furnace. */
@component('MartialArtsEquipDecomposeWin')
export class MartialArtsEquipDecomposeWin extends MartialArtsEquipDecomposeWinH {
  private readonly selection = new Selection();

  override onInit(): void {
    this.addClick(this.decomposeBtn, this.decompose);
    this.addClick(this.selectBar.oneKeyBtn, () => {
      this.selection.pressOneKey(selectable(), MartialArtsEquipMgr.ins.decomposeSetting.getSettingInfo());
      this.updateView();
    });
    this.equipList.renderHandler = (item, index) => {
      const piece = this.pieceAt(index);
      item.setData(piece, this.selection.has(piece.onlyId));
    };
    this.equipList.selectHandler = (index) => {
      this.selection.toggle(this.pieceAt(index).onlyId);
      this.updateView();
    };
  }

  override regView(): void {
    followReconnection(this, this.updateView);
    const { decomposeSetting } = MartialArtsEquipMgr.ins;
    this.regViewFun(decomposeSetting, QualitySetting.DECOMPOSE_SETTING_SAVE, this.changeQuality);
  }

  override onShow(): void {
    this.selection.clear();
    this.updateView();
    this.equipList.scrollToTop(null);
  }

  private pieceAt(index: number): MartialArtsEquipVoData {
    return this.equipList.getItem(index);
  }

  private updateView(): void {
    this.equipList.array = MartialArtsEquipMgr.ins.freePieces();
    this.selectBar.show(MartialArtsEquipMgr.ins.decomposeSetting, this.selection);
    const model = MartialArtsModule.ins;
    const needed = model.curEquipSmeltLo?.exp;
    this.levelTF.text = `${model.equipSmeltLevel}级熔炉`;
    this.proTF.text = needed ? `${model.equipSmeltExp}/${needed}` : '已满级';
    this.proBar.progress = needed ? model.equipSmeltExp / needed : 1;
    this.attrBox.show(model.showEquipSmeltAttrs(), (item, attr) => item.setData(attr));
  }

  private changeQuality(): void {
    this.selection.changeQuality(selectable(), MartialArtsEquipMgr.ins.decomposeSetting.getSettingInfo());
    this.updateView();
  }

  private decompose(): void {
    const equipIds = this.selection.among(selectable()).map(({ id }) => id);
    if (equipIds.length === 0) {
      App.tips.toast('请选择要分解的装备');
      return;
    }
    MartialArtsNetCmd.ins.equipDecompose(equipIds);
    this.closeSelf();
  }
}
