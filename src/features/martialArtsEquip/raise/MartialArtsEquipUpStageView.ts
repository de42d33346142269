import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import type { EquipExtraAttr } from '#features/martialArts/records';
import { StringUtil } from '#framework/StringUtil';
import { ClickInterval } from '#framework/time/ClickInterval';
import { UiId } from '#framework/UiId';
import { MartialArtsEquipValueConfigLO } from '#tables/martialArts/MartialArtsEquipValueConfigLO';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { EquipItems, type ItemRow, worthOf } from '../model/EquipItems';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import { MartialArtsEquipStageExtraTips } from './MartialArtsEquipStageExtraTips';
import { MartialArtsEquipUpStageViewH } from './MartialArtsEquipUpStageView.h';

/** Tries for a piece's next stage, with an item that helps if the player likes. */
@component('MartialArtsEquipUpStageView')
export class MartialArtsEquipUpStageView extends MartialArtsEquipUpStageViewH {
  protected override readonly uiId = UiId.MARTIAL_ARTS_EQUIP_UPSTAGE;
  private drawnId: number | undefined;
  /** Stays chosen for this piece, also when it is used up. */
  private rateItem: ItemRow | undefined;

  override onInit(): void {
    this.extraCostItem.allowClick(false);
    this.addClick(this.sureBtn, this.tryStage);
    this.addClick(this.extraCostBox, () =>
      TipsMgr.show(this.extraCostBox, MartialArtsEquipStageExtraTips, (item: ItemRow) =>
        this.extraCostBoxCallBack(item),
      ),
    );
  }

  override onHide(): void {
    this.drawnId = this.rateItem = undefined;
  }

  getUpStageBtn(): Button {
    return this.sureBtn;
  }

  getCanIsUpStage(): boolean {
    const { piece } = this;
    return !!piece?.upStageRed() && (piece.isStageSure || this.hasRateItem);
  }

  getExtraCostItem(): Node {
    return this.extraCostBox;
  }

  protected override draw(piece: MartialArtsEquipVoData): void {
    if (piece.onlyId !== this.drawnId) this.rateItem = undefined;
    this.drawnId = piece.onlyId;
    this.showcase.setData(piece);
    this.updateAttr(piece);
    this.updateCost(piece);
  }

  private get hasRateItem(): boolean {
    return !!this.rateItem && EquipItems.ins.ownedOf(this.rateItem) > 0;
  }

  private updateAttr(piece: MartialArtsEquipVoData): void {
    const attrs = piece.stageBaseAttrs();
    this.baseAttrBox.show(attrs, (item, attr) => item.setData(attr));
    this.baseEmptyTF.visible = attrs.length === 0;
    const held = piece.equipAttrs;
    const hasRoom = held.length < MartialArtsEquipValueConfigLO.MARTIAL_ARTS_EQUIP_ATTRS_LIMIT;
    const length = held.length + (hasRoom ? (piece.nextStageLo?.attrsAdd ?? 0) : 0);
    this.extraAttrBox.show(
      Array.from({ length }, (_, index) => index),
      (item, index) => item.setData(held[index]),
    );
    this.extraEmptyTF.visible = length === 0;
  }

  private updateCost(piece: MartialArtsEquipVoData): void {
    const canRise = piece.isCanUpStage();
    this.costBox.visible = this.extraBox.visible = canRise;
    this.limitDescTF.node.visible = this.sureBtn.gray = !canRise;
    this.sureTF.text = canRise ? '升阶' : '已满阶';
    this.limitDescTF.text = piece.isCanUpQuality() ? '提升品质后可继续升阶' : '已达最大品阶';
    this.costBox.setCosts(piece.curStageLo?.costItemList);
    const { rateItem } = this;
    this.extraCostItem.visible = !!rateItem;
    this.emptyImg.visible = !rateItem;
    const isSure = piece.isStageSure;
    this.rateHintTF.text = isSure ? '必定成功，不消耗灵物' : '放入灵物，可提高成功率';
    this.extraRedImg.visible = !isSure && !this.hasRateItem && EquipItems.ins.equipStageCostRed();
    this.successRateTF.text = StringUtil.num2Per(Math.min(1, (piece.curStageLo?.rate ?? 0) + worthOf(rateItem)));
    if (!rateItem) return;
    this.extraCostItem.setData(EquipItems.ins.parserOf(rateItem));
    this.extraCostItem.setAmount(EquipItems.ins.ownedOf(rateItem));
  }

  private extraCostBoxCallBack(item: ItemRow): void {
    this.rateItem = item;
    this.updateView();
    WindowMgr.ins.eventSelectViewEnd();
  }

  @ClickInterval(200)
  private tryStage(): void {
    const { piece } = this;
    if (!piece?.isCanUpStage()) return;
    const rateItem = piece.isStageSure ? undefined : this.rateItem;
    if (rateItem && !this.hasRateItem) {
      EquipItems.ins.parserOf(rateItem)?.notEnoughHandler();
      return;
    }
    if (piece.curStageLo?.costItemList?.isEnough(true) === false) return;
    const before = piece.equipAttrs;
    MartialArtsNetCmd.ins.equipStageUp(piece.onlyId, rateItem?.id ?? null, (hit) => {
      if (!this.isShowing(piece.onlyId)) return;
      this.updateView();
      if (hit) this.playUpgradAni(before, piece.equipAttrs);
    });
  }

  private playUpgradAni(before: readonly EquipExtraAttr[], after: readonly EquipExtraAttr[]): void {
    this.showcase.playUpgradAni();
    for (const [index, { level }] of after.entries()) {
      if (level > (before[index]?.level ?? -1)) this.extraAttrBox.items[index]?.setPlayAni();
    }
  }
}
