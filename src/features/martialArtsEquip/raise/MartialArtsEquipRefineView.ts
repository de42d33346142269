import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { playOnce } from '#ui/spine/playOnce';
import { MartialArtsEquipDecomposeWin } from '../decompose/MartialArtsEquipDecomposeWin';
import { EquipItems } from '../model/EquipItems';
import { MartialArtsEquipRefineCostVoData } from '../model/MartialArtsEquipRefineCostVoData';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import type { MartialArtsEquipRefineCostItem } from './MartialArtsEquipRefineCostItem';
import { MartialArtsEquipRefineViewH } from './MartialArtsEquipRefineView.h';

const MAX_COST_WIDTH = 600;

/** Spends experience items on a piece, and shows beforehand how far they lead. */
@component('MartialArtsEquipRefineView')
export class MartialArtsEquipRefineView extends MartialArtsEquipRefineViewH {
  protected override readonly uiId = UiId.MARTIAL_ARTS_EQUIP_REFINE;
  /** A guide has asked for a cost cell. */
  private isGuided = false;
  private isCostTouched = false;

  override onInit(): void {
    this.addClick(this.sureBtn, this.refine);
    this.addClick(this.decomposeBtn, () => MartialArtsEquipDecomposeWin.openUI());
    this.addClick(this.onekeyBtn, () => {
      MartialArtsEquipRefineCostVoData.ins.onekeyCost();
      this.costItemClick();
    });
  }

  /** The plainest item that the player owns. */
  getMinQualityCostItem(): MartialArtsEquipRefineCostItem | undefined {
    this.isGuided = true;
    return this.costBox.items.find(({ dataSource }) => EquipItems.ins.ownedOf(dataSource) > 0);
  }

  getCanIsRefine(): boolean {
    return this.isCostTouched;
  }

  getRefineBtn(): Button {
    return this.sureBtn;
  }

  protected override startOver(): void {
    this.isCostTouched = false;
    this.proBarSpine.visible = false;
    this.showcase.stopAni();
    this.attrPanel.scrollToTop();
    this.costPanel.scrollToLeft();
    MartialArtsEquipRefineCostVoData.ins.resetData();
  }

  protected override draw(piece: MartialArtsEquipVoData): void {
    this.showcase.setData(piece);
    this.costBox.show(EquipItems.ins.equipRefineCostLos1, (cell) => cell.setData(() => this.costItemClick()));
    this.costPanel.w = Math.min(this.costBox.w, MAX_COST_WIDTH);
    this.updateCost(piece);
  }

  /** Runs every frame of a long press: texts only. */
  private updateCost(piece: MartialArtsEquipVoData): void {
    const choice = MartialArtsEquipRefineCostVoData.ins;
    const previewLevel = Math.max(choice.newLv, piece.level + 1);
    const isFull = piece.isLevelLimit();
    const needed = piece.curLvLo?.exp ?? 0;
    this.attrBox.show(piece.showLvAttrs(previewLevel), (item, attr) => item.setData(attr));
    this.proTF.text = isFull ? '已满级' : `${piece.exp}/${needed}`;
    this.proBar.progress = isFull || !needed ? 1 : piece.exp / needed;
    this.curLevelTF.text = `Lv.${piece.level}`;
    this.sureBtn.gray = this.onekeyBtn.gray = isFull;
    this.sureBtn.text = isFull ? '已满级' : '强化';
    this.arrowImg.visible = this.nextLevelTF.visible = !isFull;
    this.nextLevelTF.text = `Lv.${previewLevel}${choice.islvLimit() ? '(max)' : ''}`;
    this.upgradExpTF.text = !isFull && choice.isShowTotalExp() ? `EXP+${choice.curTotalExp}` : '';
    for (const cell of this.costBox.items) cell.showChosen();
  }

  private costItemClick(): void {
    if (this.piece) this.updateCost(this.piece);
    if (!this.isGuided || this.isCostTouched) return;
    this.isCostTouched = true;
    GuideTriggerMgr.ins.upDis();
    GuideMgr.ins.delayUpDis();
  }

  private refine(): void {
    if (this.isCostTouched) GuideMgr.ins.submitTaskOf('MartialArtsEquipRefineGuide');
    const { piece } = this;
    const choice = MartialArtsEquipRefineCostVoData.ins;
    if (!piece || piece.isLevelLimit()) return;
    if (!choice.isShowTotalExp()) {
      App.tips.toast('请先选择消耗');
      return;
    }
    MartialArtsNetCmd.ins.equipRefine(piece.onlyId, choice.useItems, () => {
      if (!this.isShowing(piece.onlyId)) return;
      choice.resetData();
      this.updateView();
      this.playUpgradAni();
    });
  }

  private playUpgradAni(): void {
    for (const item of this.attrBox.items) item.setPlayAni();
    void playOnce(this.proBarSpine, 'jdt_effcet', 'enter');
    this.showcase.playUpgradAni();
  }
}
