import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import type { MartialArtsEquipVoData, QualityCost } from '../model/MartialArtsEquipVoData';
import type { MartialArtsEquipUpQualityCostItem } from './MartialArtsEquipUpQualityCostItem';
import { MartialArtsEquipUpQualityEquipCostWin } from './MartialArtsEquipUpQualityEquipCostWin';
import { MartialArtsEquipUpQualityViewH } from './MartialArtsEquipUpQualityView.h';

const MAX_COST_WIDTH = 600;

/** Raises a piece at its last stage to the next quality, for other pieces and items. */
@component('MartialArtsEquipUpQualityView')
export class MartialArtsEquipUpQualityView extends MartialArtsEquipUpQualityViewH {
  protected override readonly uiId = UiId.MARTIAL_ARTS_EQUIP_UPQAULITY;
  /** The ids of the pieces to be consumed, by the index of their cost. */
  private readonly choice = new Map<number, number>();

  override onInit(): void {
    this.addClick(this.sureBtn, this.raise);
  }

  getUpQualityBtn(): Button {
    return this.sureBtn;
  }

  getExtraCostItem(): MartialArtsEquipUpQualityCostItem | undefined {
    return this.piece?.isCanUpQuality() ? this.costBox.items.find(({ isEmpty }) => isEmpty) : undefined;
  }

  getCanUpQuality(): boolean {
    const { piece } = this;
    return !!piece?.isCanUpQuality() && piece.quailtyLo?.costItemList?.isEnough() !== false && !!this.costIdsOf(piece);
  }

  protected override startOver(): void {
    this.choice.clear();
  }

  protected override draw(piece: MartialArtsEquipVoData): void {
    if (!piece.isCanUpQuality()) return;
    const kind = piece.nextQualityBaseLo;
    const stage = piece.nextQualityStageLo?.stage ?? 0;
    this.curQulaityBox.setData(piece);
    this.nextQualityBox.setData({
      name: kind?.name ?? '???',
      icon: kind?.icon ?? 'img_common_wenhao',
      quality: piece.nextQualityLo?.id ?? 0,
      stage,
    });
    const level = piece.nextQualityLvLo?.level ?? 0;
    this.stageRow.setData({ name: '品阶', now: `${piece.stage}阶`, next: `${stage}阶`, isWorse: stage < piece.stage });
    this.levelRow.setData({ name: '等级', now: `${piece.level}级`, next: `${level}级`, isWorse: level < piece.level });
    this.limitRow.setData({ name: '等级上限', now: `${piece.maxLevel}级`, next: `${piece.nextQualityMaxLevel}级` });
    this.attrBox.show(piece.upQualityShowAttrs(), (item, attr) => item.setQiDingData(attr, !!kind));
    this.costBox.show(piece.upQualityCosts(), (cell, cost) =>
      cell.setData(this.chosenFor(cost), () => this.openCandidates(piece.onlyId, cost)),
    );
    this.panel.w = Math.min(this.costBox.w, MAX_COST_WIDTH);
  }

  /** The piece that was chosen for a cost; nothing once it has gone or is worn. */
  private chosenFor({ index }: QualityCost): MartialArtsEquipVoData | undefined {
    const chosen = MartialArtsEquipMgr.ins.equipVoToOnlyId(this.choice.get(index));
    return chosen?.martialArtsVo ? undefined : chosen;
  }

  /** The pieces that pay for the rise; nothing while a place is empty. */
  private costIdsOf(piece: MartialArtsEquipVoData): number[] | undefined {
    const places = piece.upQualityCosts().filter(({ rew }) => !rew);
    const onlyIds = places.flatMap((cost) => this.chosenFor(cost)?.onlyId ?? []);
    return onlyIds.length === places.length ? onlyIds : undefined;
  }

  private openCandidates(raisedId: number, { index, quality = 0 }: QualityCost): void {
    const candidates = MartialArtsEquipMgr.ins.equipCostOnlyIds(quality, [raisedId, ...this.choice.values()]);
    MartialArtsEquipUpQualityEquipCostWin.openUI(candidates, (onlyId) => {
      if (this.isShowing(raisedId)) this.selectCost(index, onlyId);
    });
  }

  private selectCost(index: number, onlyId: number): void {
    this.choice.set(index, onlyId);
    this.updateView();
    WindowMgr.ins.eventSelectViewEnd();
  }

  private raise(): void {
    // The piece that is just coming off its card is meant to be spent, and not the one still in view.
    if (MartialArtsNetCmd.ins.isRearming) return;
    const { piece } = this;
    if (!piece?.isCanUpQuality() || piece.quailtyLo?.costItemList?.isEnough(true) === false) return;
    const costIds = this.costIdsOf(piece);
    if (!costIds) {
      App.tips.toast('请先添加升品材料装备');
      return;
    }
    MartialArtsNetCmd.ins.equipQualityUp(piece.onlyId, costIds, () => {
      if (!this.isShowing(piece.onlyId)) return;
      const [waiting] = MartialArtsEquipMgr.ins.equipTypeOnlyIds(this.uiId);
      if (!piece.isCanUpQuality() && waiting !== undefined) MartialArtsEquipMgr.ins.setSelecOnlyId(waiting);
      this.onUpdate();
    });
  }
}
